import { screen, waitFor } from '@testing-library/react-native';

import { createAppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';

import { maintenancesOf, NEW, RECEIVED } from '../../../backend/features/maintenance/createMaintenances';
import { ticketsOf } from '../../../backend/features/tickets/createTickets';
import { openScreen } from '../../../jest/openScreen';
import { showCode } from '../../../jest/phone';
import type * as PushPhone from '../../../jest/pushPhone';
import { push, tapPush } from '../../../jest/pushPhone';
import { withBackend } from '../../../jest/withBackend';

jest.mock('@/config/settings', () => ({ ...jest.requireActual('@/config/settings'), ONESIGNAL_KEY: 'app' }));
jest.mock('react-native-onesignal', () =>
  jest.requireActual<typeof PushPhone>('../../../jest/pushPhone').loadPushLibrary(),
);

const current = withBackend('storeManager');

const known = () => {
  const store = createAppStore();
  store.dispatch(actions.userresetStateByKey({ deviceToken: 'phone-1' }));
  return store;
};

/** Two new tickets of the employee's own store, the first of them open. */
async function openTicket() {
  const { stores } = current.backend.world;
  const [ticket, other] = maintenancesOf(current.backend.world).filter(
    ({ store, status }) => store === stores[0] && status === NEW,
  );
  const app = await openScreen('STORE_MAINTAIN_DETAIL_NEW_SCREEN', { item: { id: ticket!.id } }, known());
  await app.see(ticket!.code);
  return { app, ticket: ticket!, other: other! };
}

const written = (field: string) => screen.getByPlaceholderText(field).props.value as string;

test('what is being written about a record outlives a push about another one', async () => {
  const { app, other } = await openTicket();
  await app.type('Nhận xét…', 'Khách chờ ở quầy');
  await tapPush(push({ action_type: 2, action_id: other.id }));
  await app.see(other.code);
  await app.goBack();
  await app.gone(other.code);
  expect(written('Nhận xét…')).toBe('Khách chờ ở quầy');
});

test('a push shows its record as it is now, also above one at which somebody is at work', async () => {
  const { app, ticket } = await openTicket();
  await app.type('Nhận xét…', 'Khách chờ ở quầy');
  ticket.status = RECEIVED;
  await tapPush(push({ action_type: 2, action_id: ticket.id }));
  await app.see('Tiếp nhận');
  await app.goBack();
  await waitFor(() => expect(written('Nhận xét…')).toBe('Khách chờ ở quầy'));
  await app.see('Tiếp nhận');
});

test('a dialog stays open below a push about its own record', async () => {
  const { app, ticket } = await openTicket();
  await app.tap('Thêm lựa chọn');
  await app.tap('Huỷ Yêu cầu');
  await app.type('Nhập nội dung', 'Đã tự sửa');
  await tapPush(push({ action_type: 2, action_id: ticket.id }));
  await app.goBack();
  await waitFor(() => expect(written('Nhập nội dung')).toBe('Đã tự sửa'));
});

test('a question about one record is not asked above another one', async () => {
  const { tickets } = ticketsOf(current.backend.world);
  const [ticket, other] = tickets.filter(({ kind }) => kind === 'warehouse');
  const app = await openScreen('WHRequestDetail', { db_id: ticket!.db_id }, known());
  await app.tap('Thêm lựa chọn');
  await app.tap('Huỷ Yêu cầu');
  await app.see('Đồng ý');
  await tapPush(push({ action_type: 8, action_id: other!.db_id }));
  expect(app.topRoute().params).toMatchObject({ db_id: ticket!.db_id });
  await app.tap('Không');
  await waitFor(() => expect(app.topRoute().params).toMatchObject({ db_id: other!.db_id }));
});

test('a message is read first: what its button closes takes no new page along', async () => {
  const app = await openScreen('NOTIFICATION_NEW_SCREEN', undefined, known());
  await tapPush(push({ action_type: 17, action_id: 'delivery-1' }));
  await app.tap('Xác nhận');
  await app.tap('Đồng ý');
  await app.see('Xác nhận thành công');
  await tapPush(push({ action_type: 11, action_id: 5 }));
  await app.tap('OK');
  await waitFor(() =>
    expect(app.openRoutes()).toEqual(['Home', 'NOTIFICATION_NEW_SCREEN', 'DetailWorkingShiftScreen']),
  );
});

test('of two pushes, the one that was opened last lies on top, however long the first took', async () => {
  const { app } = await openTicket();
  current.backend.fail('transporterDeliveryTotesWaitingConfirmQuery', { delay: 300 }, 1);
  await tapPush(push({ action_type: 17, action_id: 'delivery-1' }));
  await tapPush(push({ action_type: 11, action_id: 5 }));
  await app.gone('Đang xử lý');
  expect(app.topRoute().routeName).toBe('DetailWorkingShiftScreen');
});

test('a camera reads nothing while a push is shown above it', async () => {
  const onScanProduct = jest.fn();
  const app = await openScreen('PRODUCT_SCAN_REPORT_OOS', { onScanProduct }, known());
  await tapPush(push({ action_type: 0 }));
  await showCode('P00004');
  expect(onScanProduct).not.toHaveBeenCalled();
  await app.tap('Đóng');
  await showCode('P00004');
  expect(onScanProduct).toHaveBeenCalledWith('P00004');
});
