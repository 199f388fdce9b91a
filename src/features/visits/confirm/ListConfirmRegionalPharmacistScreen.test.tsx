import { createAppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';

import { visitsOf } from '../../../../backend/features/visits/visitsOf';
import { openScreen } from '../../../../jest/openScreen';
import { setToday } from '../../../../jest/setToday';
import { leaveOut } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

// One visitor has come and gone.
beforeEach(() => setToday('2026-03-04T10:30:00+07:00'));
afterEach(() => jest.useRealTimers());
const current = withBackend('storeManager');

const LIST = 'ConfirmRegionalPharmacistGraphqlListConfirmQuery';
const ACCEPT = 'ConfirmRegionalPharmacistGraphqlConfirmMutation';
const REJECT = 'ConfirmRegionalPharmacistGraphqlRejectMutation';

const visit = () => {
  const { world } = current.backend;
  return visitsOf(world)
    .at(world.stores[0]!)
    .find(({ created_at }) => created_at.startsWith('2026-03-04'))!;
};

test('a store accepts a visit once, though the answer gets lost', async () => {
  leaveOut('employee_id');
  current.backend.fail(ACCEPT, 'lost', 1);
  const app = await openScreen('ListConfirmRegionalPharmacistScreen');
  await app.see('Chờ xác nhận');
  await app.tap('Xác nhận');
  await app.tap('Đồng ý');
  await app.see('Cảm ơn phản hồi của bạn');
  await app.tap('OK');
  await app.gone('Chờ xác nhận');
  expect(visit().storeUserTrackingConfirmation).toMatchObject({ db_status: 0 });
  expect(current.backend.calls(ACCEPT)).toHaveLength(1);
});

test('a store rejects a visit with a reason, which a failure leaves as it is', async () => {
  current.backend.fail(REJECT, 'errors', 1);
  const app = await openScreen('ListConfirmRegionalPharmacistScreen');
  await app.tap('Từ chối');
  await app.type('Lý do của bạn', 'Hôm đó không có ai đến');
  await app.tap('Gửi ngay');
  await app.see('Hệ thống đang bận, vui lòng thử lại sau');
  await app.tap('Đóng');
  await app.tap('Gửi ngay');
  await app.tap('OK');
  await app.see('Từ chối');
  await app.gone('Chờ xác nhận');
  expect(visit().storeUserTrackingConfirmation).toMatchObject({
    db_status: 1,
    description: 'Hôm đó không có ai đến',
  });
});

test('a colleague who was faster is not overruled', async () => {
  const app = await openScreen('ListConfirmRegionalPharmacistScreen');
  await app.see('Chờ xác nhận');
  const { storeManager } = current.backend.world.people;
  const answer = { id: 'x', db_id: 77, status: 'Rejected', db_status: 1, description: 'Không đến' };
  visit().storeUserTrackingConfirmation = {
    ...answer,
    created_at: '2026-03-04 10:31:00',
    user: storeManager,
  };
  await app.tap('Xác nhận');
  await app.tap('Đồng ý');
  await app.see(/vừa trả lời/);
  await app.tap('Đóng');
  await app.see('Từ chối');
  expect(current.backend.calls(ACCEPT)).toEqual([]);
});

test('a rejection whose answer got lost is found again, without the reason that was typed since', async () => {
  const app = await openScreen('ListConfirmRegionalPharmacistScreen');
  await app.tap('Từ chối');
  current.backend.fail(REJECT, 'lost', 1);
  // The network goes with the answer: nobody can tell what became of it.
  const { calls, fail } = current.backend;
  jest.spyOn(current.backend.world, 'newId').mockImplementationOnce((name) => {
    fail(LIST, 'offline');
    return { id: `${name}-1`, db_id: 1 };
  });
  await app.tap('Gửi ngay');
  await app.see(/chưa rõ đã gửi được hay chưa/);
  await app.tap('Đóng');
  current.backend.mend();

  await app.type('Lý do của bạn', 'Không đến');
  await app.tap('Gửi ngay');
  await app.see(/^Nội dung của lần gửi trước đã được ghi nhận, không có những gì bạn vừa sửa/);
  await app.tap('Đóng');
  await app.tap('Quay lại');
  await app.see(/^Nội dung chưa lưu sẽ mất/);
  await app.tap('Đồng ý');
  await app.gone('Chờ xác nhận');
  expect(calls(REJECT).map(({ variables }) => variables)).toEqual([{ tracking_id: visit().db_id }]);
});

test('a refused rejection shows how the visit stands', async () => {
  const app = await openScreen('ListConfirmRegionalPharmacistScreen');
  await app.tap('Từ chối');
  visit().storeUserTrackingConfirmation = {
    ...{ id: 'x', db_id: 77, status: 'Confirmed', db_status: 0, description: null },
    created_at: '2026-03-04 10:31:00',
    user: current.backend.world.people.storeManager,
  };
  await app.tap('Gửi ngay');
  await app.see(/vừa trả lời/);
  await app.tap('Đóng');
  await app.goBack();
  await app.gone('Chờ xác nhận');
  expect(current.backend.calls(REJECT)).toEqual([]);
});

test('without a store it asks for one, and the service for nothing', async () => {
  const store = createAppStore();
  store.dispatch(actions.userSelectStore({ data: undefined }));
  const app = await openScreen('ListConfirmRegionalPharmacistScreen', undefined, store);
  await app.see('Vui lòng cập nhật cửa hàng');
  expect(current.backend.calls(LIST)).toEqual([]);
  await app.tap('Cập nhật cửa hàng');
  await app.see('Chờ xác nhận');
});
