import { act, waitFor } from '@testing-library/react-native';

import { APPROVED, CANCELLED, NEW } from '@/config/leaveStatus';
import { actions } from '@/store/actions';

import { leaveOf } from '../../../../backend/features/leave/createLeave';
import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();

function ownRequests() {
  const { world } = current.backend;
  return leaveOf(world).requestsOf(world.people.pharmacist);
}

/** Leaves the employee with a single request that can be cancelled. */
function onlyRequest() {
  const requests = ownRequests();
  const request = requests.find(({ db_status }) => db_status === NEW)!;
  requests.splice(0, Infinity, request);
  request.user.remain_leave = 5;
  return request;
}

async function cancel() {
  const app = await openScreen('DayOffContainer');
  await app.tap('HUỶ');
  await app.see('Bạn có chắc chắn muốn "Huỷ" đơn nghỉ phép ?');
  await app.tap('Đồng ý');
  return app;
}

test('a cancelled request keeps its place and its date, and gives its days back', async () => {
  const request = onlyRequest();
  request.created_at = '2026-03-02 09:00:00';
  current.backend.fail('CancelDayOffRequestMutation', 'lost', 1);
  const app = await cancel();
  await app.see('Thao tác thành công');
  await app.tap('OK');
  await app.see('Huỷ');
  await app.gone('HUỶ');
  expect(app.sees('Tháng 03, thứ hai')).toBe(true);
  // Of the five days and the two that came back, one is last year's.
  await app.see('6');
  expect(current.backend.calls('CancelDayOffRequestMutation')).toHaveLength(1);
});

test('nothing is cancelled that a manager has decided on meanwhile, and the decision shows', async () => {
  const request = onlyRequest();
  const app = await openScreen('DayOffContainer');
  await app.see('Mới');
  request.db_status = APPROVED;
  await app.tap('HUỶ');
  await app.tap('Đồng ý');
  await app.see('Đơn nghỉ phép vừa thay đổi. Vui lòng xem lại trước khi thực hiện.');
  await app.tap('Đóng');
  await app.see('Đã duyệt');
  expect(request.db_status).toBe(APPROVED);
  expect(app.sees('HUỶ')).toBe(false);
});

test('the list shows a decision that its page has found out', async () => {
  const request = onlyRequest();
  const app = await openScreen('DayOffContainer');
  await app.see('HUỶ');
  request.db_status = APPROVED;
  await app.tap('Phép năm');
  await app.see('Số điện thoại');
  await app.goBack();
  await app.see('Đã duyệt');
  expect(app.sees('HUỶ')).toBe(false);
});

test('a detail that is opened without a request asks for none', async () => {
  const app = await openScreen('DayOffDetailScreen', {});
  await app.see('Chi tiết đơn nghỉ phép');
  expect(app.sees('Không tìm thấy đơn nghỉ phép')).toBe(false);
  expect(current.backend.calls('StoreDateOffRequestDetailQuery')).toEqual([]);
});

test('a refusal is told with its reason, and a second try works', async () => {
  const request = onlyRequest();
  current.backend.fail('CancelDayOffRequestMutation', 'errors', 1);
  const app = await cancel();
  await app.see('Hệ thống đang bận, vui lòng thử lại sau');
  await app.tap('Đóng');
  await app.tap('HUỶ');
  await app.tap('Đồng ý');
  await app.see('Thao tác thành công');
  expect(request.db_status).toBe(CANCELLED);
});

test('an answer that comes after a sign-out leaves nothing on the phone', async () => {
  const request = onlyRequest();
  current.backend.fail('CancelDayOffRequestMutation', { delay: 300 }, 1);
  const { store, sees } = await cancel();
  await waitFor(() => expect(current.backend.calls('CancelDayOffRequestMutation')).toHaveLength(1));
  act(() => void store.dispatch(actions.removeUser()));
  await waitFor(() => expect(request.db_status).toBe(CANCELLED));
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(sees('Thao tác thành công')).toBe(false);
  expect(store.getState().dayOff.itemResponse).toBeNull();
});

test('nothing of a leave stays on the phone after a sign-out', async () => {
  onlyRequest();
  const app = await cancel();
  await app.see('Thao tác thành công');
  const { store } = app;
  const held = () => store.getState().dayOff.itemResponse;
  expect(held()).not.toBeNull();
  act(() => void store.dispatch(actions.removeUser()));
  expect(held()).toBeNull();
});

test('nothing is said of how long a leave is while the service does not know', async () => {
  const request = onlyRequest();
  const app = await openScreen('DayOffContainer');
  await app.see(/ngày\)$/);
  await app.goBack();
  Object.assign(request, { total_day_off: null });
  const later = await openScreen('DayOffContainer');
  await later.see('HUỶ');
  expect(later.sees(/ngày\)$/)).toBe(false);
});
