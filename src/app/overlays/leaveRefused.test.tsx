import { act, screen, waitFor } from '@testing-library/react-native';

import { storage } from '@/platform/storage';
import { posmExamples } from '@/features/posm/examples';
import { actions } from '@/store/actions';

import { visitorsOf } from '../../../backend/features/visitors/createVisitors';
import type { Role } from '../../../backend/world/employees';
import { openScreen } from '../../../jest/openScreen';
import { givePhotos, leaveAndReturn } from '../../../jest/phone';
import { setToday } from '../../../jest/setToday';
import { withBackend } from '../../../jest/withBackend';

afterEach(() => jest.useRealTimers());
const current = withBackend();

const RECORD = 'STORE_MAINTAIN_DETAIL_NEW_SCREEN';
const WRITTEN = 'Đèn ở quầy bị cháy';

/** A request is half written when the employee opens something else, which is refused. */
async function openRefused(status: 401 | 403) {
  const app = await openScreen('RequestCreate');
  await app.type(/Nội dung yêu cầu/, WRITTEN);
  current.backend.fail('GET /maintenances/maintenances/:id', status);
  const record = { screenName: RECORD, item: { id: 44 } } as const;
  act(() => void app.store.dispatch(actions.navChangeScreen(record)));
  return app;
}

test('what is half written outlives a page above it that the employee may not see', async () => {
  const app = await openRefused(403);
  await app.tap('Đồng ý');
  expect(app.openRoutes()).toEqual(['Home', 'RequestCreate']);
  screen.getByDisplayValue(WRITTEN);
});

async function signIn(app: Awaited<ReturnType<typeof openRefused>>, role: Role) {
  await app.tap('Đăng nhập');
  await app.type('Mã nhân viên', current.backend.world.people[role].employee_id);
  await app.type('Mật khẩu', '123456');
  await app.tap('ĐĂNG NHẬP');
}

test.each<[string, Role, string[]]>([
  ['goes on with what they had half written', 'pharmacist', ['Home', 'RequestCreate', RECORD]],
  ['finds nothing that a colleague had half written', 'storeManager', ['Home']],
])('who signs in after a session has ended %s', async (_, role, expected) => {
  const app = await openRefused(401);
  await signIn(app, role);
  await waitFor(() => expect(app.openRoutes()).toEqual(expected));
  expect(app.store.getState().user.db_id).toBe(current.backend.world.people[role].db_id);
  const written = screen.queryAllByDisplayValue(WRITTEN, { includeHiddenElements: true });
  expect(written).toHaveLength(role === 'pharmacist' ? 1 : 0);
});

test('an employee is known again where the gateway writes their id as a number', async () => {
  const app = await openRefused(401);
  const reach = global.fetch;
  global.fetch = async (...call) => {
    const answer = await reach(...call);
    if (!String(call[0]).endsWith('/users/login')) return answer;
    return new Response((await answer.text()).replace(/"employee_id":"(\d+)"/, '"employee_id":$1'));
  };
  await signIn(app, 'pharmacist');
  await waitFor(() => expect(app.openRoutes()).toEqual(['Home', 'RequestCreate', RECORD]));
});

test.each([
  ['GetMeQuery', 'offline'],
  ['erpUserEmailVerifyQuery', 'offline'],
  ['erpUserEmailVerifyQuery', 401],
] as const)(
  'who gives up signing in because %s fails (%s) goes on at the next try',
  async (call, failure) => {
    const app = await openRefused(401);
    current.backend.fail(call, failure, 1);
    await signIn(app, 'pharmacist');
    await app.tap('Đóng');
    expect(app.openRoutes().at(-1)).toBe('Login');
    expect(storage.get('token')).toBeNull();
    await app.tap('ĐĂNG NHẬP');
    await waitFor(() => expect(app.openRoutes()).toEqual(['Home', 'RequestCreate', RECORD]));
  },
);

test('what was still asked in the ended session is asked again, and ends no new one', async () => {
  const { backend } = current;
  backend.fail('RequestCreateQuery', { delay: 2000 }, 1);
  const app = await openRefused(401);
  await app.see('Đăng nhập');
  backend.mend('GET /maintenances/maintenances/:id');
  backend.world.sessions.end(storage.get('token')!);
  await signIn(app, 'pharmacist');
  await waitFor(() => expect(app.openRoutes()).toEqual(['Home', 'RequestCreate', RECORD]));
  expect(backend.calls('RequestCreateQuery')).toHaveLength(1);
  await app.goBack();
  await app.see('Bình thường');
  expect(app.sees(/Phiên làm việc hết hạn/)).toBe(false);
});

test('what was being sent when the session ended is not there to be sent twice', async () => {
  const app = await openScreen('RequestCreate');
  givePhotos('lamp.jpg');
  await app.tap('Bấm vào đây để đăng hình yêu cầu');
  await app.tap('Máy ảnh');
  await app.type(/Nội dung yêu cầu/, WRITTEN);
  await app.tap('Chọn bộ phận');
  await app.tap('Hành Chính');
  current.backend.fail('RequestMutation', { late: 300 }, 1);
  await app.tap('Gửi Yêu cầu');
  await waitFor(() => expect(current.backend.calls('RequestMutation')).toHaveLength(1));
  act(() => void app.store.dispatch(actions.handerError({ ret: { status: 401 } })));
  await signIn(app, 'pharmacist');
  await waitFor(() => expect(app.openRoutes()).toEqual(['Home']));
});

test('who signs in again finds the pages below as they are now', async () => {
  setToday('2026-03-04T08:00:00+07:00');
  const [visitor] = visitorsOf(current.backend.world).visitors;
  const app = await openScreen('VISITOR_LIST_SCREEN');
  await app.see(visitor!.name);
  await app.tap('Đăng ký khách mới');
  await app.type('Công ty', 'Điện lạnh');
  visitor!.name = 'Lương Văn Can';
  current.backend.fail('*', 401);
  await leaveAndReturn(() => setToday('2026-03-04T09:00:00+07:00'));
  await app.see('Đăng nhập');
  current.backend.mend();
  await signIn(app, 'pharmacist');
  await app.see('Đăng ký mới');
  screen.getByDisplayValue('Điện lạnh');
  await app.goBack();
  await app.tap('Đồng ý');
  await app.see('Lương Văn Can');
});

test('who signs in again finds what they have earned by now', async () => {
  const app = await openScreen('Home');
  const asked = () => current.backend.calls('GET /commissions/commissions/date-estimate').length;
  await waitFor(() => expect(asked()).toBe(1));
  act(() => void app.store.dispatch(actions.navChangeScreen({ screenName: 'RequestCreate' })));
  await app.type(/Nội dung yêu cầu/, WRITTEN);
  act(() => void app.store.dispatch(actions.handerError({ ret: { status: 401 } })));
  await signIn(app, 'pharmacist');
  await waitFor(() => expect(asked()).toBe(2));
  await app.goBack();
  await app.tap('Đồng ý');
  await app.see('Thưởng hôm nay');
});

test.each([
  ['SurveysListForm', undefined, 'Môi trường làm việc tại cửa hàng'],
  ['PrescriptionOrderDetailScreen', { db_id: 1 }, 'Mã đơn hàng'],
  ['TAB_POSM_NEW_SCREEN', posmExamples.TAB_POSM_NEW_SCREEN, 'Hộp đèn mặt tiền 1'],
] as const)('who signs in again finds %s loaded', async (route, params, text) => {
  setToday('2026-03-04T08:00:00+07:00');
  const app = await openScreen(route, params as never);
  await app.see(text);
  act(() => void app.store.dispatch(actions.navChangeScreen({ screenName: 'RequestCreate' })));
  await app.type(/Nội dung yêu cầu/, WRITTEN);
  current.backend.fail('*', 401);
  await leaveAndReturn(() => setToday('2026-03-04T09:00:00+07:00'));
  await app.see('Đăng nhập');
  current.backend.mend();
  await signIn(app, 'pharmacist');
  await waitFor(() => expect(app.openRoutes().at(-1)).toBe('RequestCreate'));
  await app.goBack();
  await app.tap('Đồng ý');
  await app.see(text);
  expect(app.sees('Lỗi kết nối')).toBe(false);
});
