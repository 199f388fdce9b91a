import { act, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { actions } from '@/store/actions';

import { checkListsOf, statusOf } from '../../../backend/features/posmChecklists/checkListsOf';
import { openScreen } from '../../../jest/openScreen';
import { givePhotos, leaveAndReturn } from '../../../jest/phone';
import { setToday } from '../../../jest/setToday';
import { withBackend } from '../../../jest/withBackend';

afterEach(() => jest.useRealTimers());
const current = withBackend('pharmacist');
const item = { db_id: 5000, name: 'POSM', type: 'POSM' } as const;
const asked = () => current.backend.calls('GetListPosmTrackingQuery').map(({ variables }) => variables);

test('each tab asks for its own type, with the one filter of all three', async () => {
  const app = await openScreen('TAB_POSM_TRACKING_SCREEN');
  await app.see('Chi tiết hạng mục');
  await app.tap('Bộ lọc');
  await app.tap('New');
  await app.tap('Áp dụng');
  await app.tap('Quà tặng');
  await app.see(/^Quà tặng đợt/);
  expect(asked().at(-1)).toMatchObject({ type: 'Gift', status: 'New', store_id: 101, limit: 50, page: 1 });

  current.backend.fail('CheckListStatusQuery', 500, 1);
  await app.tap('Bộ lọc');
  await app.see('Thử lại');
  await app.tap('Áp dụng');
  await app.tap('POSM');
  await app.see(/^POSM đợt/);
  expect(asked().at(-1)).toMatchObject({ type: 'POSM', status: 'New' });
});

test('a filter that is applied unchanged loads anew, without a status that is no more', async () => {
  const app = await openScreen('TAB_POSM_TRACKING_SCREEN');
  await app.see('Chi tiết hạng mục');
  await app.tap('Bộ lọc');
  await app.see('New');
  await app.tap('Áp dụng');
  await waitFor(() => expect(asked()).toHaveLength(2));

  const onFilter = jest.fn();
  const days = { from: null, to: null };
  const status = { id: 'CheckListStatus-9', value: 9, label: 'Paused' };
  const filter = await openScreen('POSM_FILTER_SCREEN', { status, days, onFilter });
  await filter.see('New');
  await filter.tap('Áp dụng');
  expect(onFilter).toHaveBeenCalledWith(null, days);
});

test('ticked lines are received once, on the phone’s day, also when the answer is lost', async () => {
  const onRefresh = jest.fn();
  const app = await openScreen('POSM_DETAIL_SCREEN', { item, onRefresh });
  // From below upwards, as nobody keeps them from doing.
  await app.tap('Chọn Thẻ kệ');
  await app.tap('Chọn Poster A1');
  current.backend.fail('ReceiveCheckListItemMutation', 'lost', 1);
  await app.tap('Đã nhận (2)');
  await app.tap('OK');
  await app.see('Bạn đã  nhận posm thành công');
  await app.tap('OK');
  await app.see('Hoàn thành');
  expect(onRefresh).toHaveBeenCalledTimes(1);
  expect(app.sees('Chọn Poster A1')).toBe(false);
  const calls = current.backend.calls('ReceiveCheckListItemMutation');
  expect(calls).toHaveLength(1);
  expect(calls[0]!.variables).toMatchObject({
    checklist_id: 5000,
    received_at: dayjs().format('YYYY/MM/DD'),
    items: [{ name: 'Thẻ kệ' }, { name: 'Poster A1' }],
  });
});

test('ticked lines stay as they were ticked while the phone is away, and are not received as others', async () => {
  setToday('2026-03-04T09:00:00+07:00');
  const app = await openScreen('POSM_DETAIL_SCREEN', { item });
  await app.tap('Chọn Poster A1');
  const list = checkListsOf(current.backend.world).find(({ db_id }) => db_id === item.db_id)!;
  list.lines.forEach((line) => (line.quantity += 5));
  await leaveAndReturn(() => setToday('2026-03-04T10:00:00+07:00'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  await app.tap('Đã nhận (1)');
  await app.tap('OK');
  await app.see(/vừa được cập nhật/);
});

test('the lists load again when a colleague turns out to have received all lines of one', async () => {
  const list = checkListsOf(current.backend.world).find(({ db_id }) => db_id === item.db_id)!;
  list.lines.forEach((line) => Object.assign(line, statusOf('Completed')));
  const onRefresh = jest.fn();
  const app = await openScreen('POSM_DETAIL_SCREEN', { item: { ...item, status_id: 1 }, onRefresh });
  await app.see('Hoàn thành');
  expect(onRefresh).toHaveBeenCalledTimes(1);
});

test('a line that did not come is reported, and stays ticked while the report fails', async () => {
  const app = await openScreen('POSM_DETAIL_SCREEN', { item });
  await app.tap('Chọn Poster A1');
  const [store, other] = current.backend.world.stores;
  await act(async () => void app.store.dispatch(actions.userSelectStore({ data: other })));
  current.backend.fail('HaveNotReceivedChecklistMutation', 'lost', 1);
  await app.tap('Chưa nhận (1)');
  await app.tap('OK');
  await app.see(/chưa rõ mail đã được gửi hay chưa/);
  await app.tap('Đóng');
  await app.tap('Chưa nhận (1)');
  await app.tap('OK');
  await app.see('Bạn đã  gửi mail thành công');
  expect(app.openRoutes()).not.toContain('POSM_DETAIL_SCREEN');
  // The list is this store's, though the phone is in another by then.
  const [call] = current.backend.calls('HaveNotReceivedChecklistMutation');
  expect(JSON.stringify(call!.variables)).toContain(store!.name);
});

test('what a colleague has received meanwhile is not reported missing, and only the rest is still ticked', async () => {
  const app = await openScreen('POSM_DETAIL_SCREEN', { item });
  await app.tap('Chọn Thẻ kệ');
  await app.tap('Chọn Poster A1');
  const list = checkListsOf(current.backend.world).find(({ db_id }) => db_id === item.db_id)!;
  Object.assign(list.lines[0]!, statusOf('Completed'));
  await app.tap('Chưa nhận (2)');
  await app.tap('OK');
  await app.see(/vừa được cập nhật/);
  await app.tap('Đóng');
  expect(current.backend.calls('HaveNotReceivedChecklistMutation')).toHaveLength(0);
  await app.tap('Chưa nhận (1)');
  await app.tap('OK');
  await app.see('Bạn đã  gửi mail thành công');
});

describe('a single line', () => {
  const line = () => checkListsOf(current.backend.world)[0]!.lines[0]!;
  const open = (onRefresh?: () => void) =>
    openScreen('POSM_RECEIVE_SCREEN', {
      item: { db_id: line().db_id, status_id: 1, item_info: { name: 'Poster A1' } },
      onRefresh,
    });

  test('is received once with its photo and note, also when the answer is lost', async () => {
    const onRefresh = jest.fn();
    const app = await open(onRefresh);
    givePhotos('torn.jpg');
    await app.tap('Upload hình ảnh');
    await app.tap('Chụp ảnh mới');
    await app.see('Xem ảnh 1');
    await app.type('Ghi chú', 'Rách một góc');
    current.backend.fail('ReceiveCheckListDetailMutation', 'lost', 1);
    await app.tap('Tiếp tục');
    await app.see('Bạn đã  nhận posm thành công');
    expect(app.openRoutes()).not.toContain('POSM_RECEIVE_SCREEN');
    expect(onRefresh).toHaveBeenCalledTimes(1);
    expect(current.backend.calls('ReceiveCheckListDetailMutation')).toHaveLength(1);
    expect(line()).toMatchObject({
      ...statusOf('Completed'),
      receipt: { store_node: 'Rách một góc', image: expect.any(String) },
    });
  });

  test('that a colleague has received meanwhile is not received again', async () => {
    const app = await open();
    await app.type('Ghi chú', 'Đủ');
    Object.assign(line(), statusOf('Completed'));
    await app.tap('Tiếp tục');
    await app.see(/vừa được cập nhật/);
    await app.tap('Đóng');
    await app.see('Hoàn thành');
    await app.tap('Tiếp tục');
    expect(current.backend.calls('ReceiveCheckListDetailMutation')).toHaveLength(0);
  });
});
