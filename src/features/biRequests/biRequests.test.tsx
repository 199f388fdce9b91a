/*
 * Drives the BI request screens against a test backend: sending, refusal, failed loading, the
 * trail of steps and a request that does not exist. Failures are planted by operation name, mostly
 * for one call, so that the next try succeeds. What was sent is read from the backend's record of
 * calls, not from the screen.
 */
import { biRequestsOf } from '../../../backend/features/biRequests/biRequestsOf';
import { openScreen } from '../../../jest/openScreen';
import { leaveOut } from '../../../jest/phone';
import { withBackend } from '../../../jest/withBackend';

const current = withBackend('pharmacist');
/**
 * A function, so that each use reads the calls made up to that moment.
 */
const created = () => current.backend.calls('CreateBiReportRequestMutation');

test('a request is sent once, also when the answer is lost, and stands on top of the list', async () => {
  const app = await openScreen('BI_LIST_REQUEST_SCREEN');
  await app.see('BI00060');
  await app.tap('Gửi yêu cầu');
  await app.see('Họ tên');
  // The first press opens the form, and this one presses the button of the same name on the form
  // itself, with both fields still empty.
  await app.tap('Gửi yêu cầu');
  await app.see('Bạn phải nhập tiêu đề');
  await app.tap('Đóng');
  await app.type('Nhập tiêu đề', 'Khách mới');
  await app.tap('Gửi yêu cầu');
  await app.see('Bạn phải nhập nội dung');
  await app.tap('Đóng');
  await app.type('Nhập nội dung', ' Theo tuần ');
  leaveOut('content');
  // The request reaches the backend but its answer does not come back, which is the case where
  // sending again would create a second one.
  current.backend.fail('CreateBiReportRequestMutation', 'lost', 1);
  await app.tap('Gửi yêu cầu');
  await app.see('Gửi yêu cầu thành công');
  await app.tap('OK');
  // The list began with BI00060, so this code shows that the new request was stored and the list
  // refreshed.
  await app.see('BI00061');
  // Exactly one call is expected despite the lost answer, with the spaces around the content kept.
  expect(created()).toMatchObject([{ variables: { title: 'Khách mới', content: ' Theo tuần ' } }]);
});

test('a refused request keeps what was typed', async () => {
  const app = await openScreen('BI_SEND_REQUEST_SCREEN');
  await app.type('Nhập tiêu đề', 'Khách mới');
  await app.type('Nhập nội dung', 'Theo tuần');
  current.backend.fail('CreateBiReportRequestMutation', 'errors', 1);
  await app.tap('Gửi yêu cầu');
  await app.tap('Đóng');
  // Pressed again without typing: the second call can carry the same title only if the form kept
  // it.
  await app.tap('Gửi yêu cầu');
  await app.see('Gửi yêu cầu thành công');
  expect(created().map(({ variables }) => variables.title)).toEqual(['Khách mới', 'Khách mới']);
});

test('a list that can not be loaded says so', async () => {
  current.backend.fail('BiReportRequestsQuery', 500, 1);
  const app = await openScreen('BI_LIST_REQUEST_SCREEN');
  await app.tap('Thử lại');
  await app.see('BI00060');
});

test('a request shows its way, whatever its status is called', async () => {
  const { world } = current.backend;
  const [request] = biRequestsOf(world).of(world.people.pharmacist);
  // Swaps in another status name for the first step, to check that the trail is still drawn around
  // it.
  Object.assign(request!.statusTrackings[0]!, { status: 'ON_HOLD' });
  current.backend.fail('BiReportRequestsQuery', 'offline', 1);
  const app = await openScreen('BI_DETAIL_REQUEST_SCREEN', { db_id: request!.db_id });
  await app.tap('Thử lại');
  await app.see(request!.content);
  await app.see('CHỜ DUYỆT');
  await app.see('ĐANG XỬ LÝ');
});

test('a request that is gone is said to be gone', async () => {
  const app = await openScreen('BI_DETAIL_REQUEST_SCREEN', { db_id: 99999 });
  await app.see('Không tìm thấy yêu cầu này');
});
