import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { actions } from '@/store/actions';

import { openScreen } from '../../../jest/openScreen';
import { givePhotos, leaveOut } from '../../../jest/phone';
import { withBackend } from '../../../jest/withBackend';
import { ItemCampaignSummary } from './campaign/ItemCampaignSummary';
import { periodOf, runOf } from './campaignDays';

const current = withBackend('storeManager');
const CHANNELS = 'GET /posm/report/list/:store';
const CAMPAIGNS = 'GET /posm/mobile/posm/delivery/list/:store';
const DELIVERIES = 'GET /posm/mobile/delivery/detail/:store/:campaign';
const DELIVERY = 'GET /posm/mobile/delivery/campaignDelivery/:id';
const POSTERS = 'PUT /posm/report/updateReceivingStatus/:store/:campaign';
const RECEIVE = 'POST /posm/mobile/posm/delivery/update';

const asked = (call: string) => current.backend.calls(call).map(({ variables }) => variables);

describe('the report on places', () => {
  test('finds a kind of place, and shows what hangs at each', async () => {
    const app = await openScreen('POSM_REPORT_SCREEN');
    await app.see('Kệ đầu dãy');
    await app.type('Nhập tên channel cần tìm kiếm', 'hộp đèn');
    await app.gone('Kệ đầu dãy');
    await app.see('Số lượng vị trí: 3');
    expect(asked(CHANNELS)).toMatchObject([{ name: '' }, { name: 'hộp đèn' }]);
    await app.tap('Hộp đèn mặt tiền');
    await app.see('Vị trí: Hộp đèn mặt tiền 3');
    await app.see('Available');
  });

  test('says that a search failed, and shows no rows of the one before', async () => {
    const app = await openScreen('POSM_REPORT_SCREEN');
    await app.see('Kệ đầu dãy');
    current.backend.fail(CHANNELS, 'errors', 1);
    await app.type('Nhập tên channel cần tìm kiếm', 'kệ');
    await app.see('Thử lại');
    expect(app.sees('Kệ đầu dãy')).toBe(false);
    await app.tap('Thử lại');
    await app.see('Kệ đầu dãy');
  });

  test('waits until the employee is known, and can be asked for again', async () => {
    current.backend.fail('GetMeQuery', 500, 1);
    const app = await openScreen('POSM_REPORT_SCREEN');
    await app.see('Thử lại');
    expect(asked(CHANNELS)).toEqual([]);
    await app.tap('Thử lại');
    await app.see('Kệ đầu dãy');
  });
});

test('days that are not known are left out of a campaign’s', () => {
  const [start_time, end_time] = ['2026-12-01 08:00:00', '2027-01-31'];
  expect(runOf({ start_time, end_time })).toBe('Bắt đầu từ 01/12/2026 đến 31/01/2027');
  expect(runOf({ start_time })).toBe('');
  expect([
    periodOf(start_time, end_time),
    periodOf(start_time),
    periodOf(null, end_time),
    periodOf(),
  ]).toEqual(['01/12/2026 ~ 31/01/2027', '01/12/2026', '_ ~ 31/01/2027', '_']);
});

test.each([
  [1, 'Trạng thái : Booked'],
  [3, 'Trạng thái : Close'],
  [0, undefined],
])('a campaign of status %s is summed up with its places', (status, said) => {
  const onPress = jest.fn();
  const data = { name: 'Vitasona', status, total_no_posm_campaign: 4, total_had_posm_campaign: 2 };
  render(<ItemCampaignSummary data={data} index={7} onPress={onPress} />);
  expect(screen.queryByText(/^Trạng thái/)?.props.children).toBe(said);
  fireEvent.press(screen.getByText('Chưa dán POSM : 4'));
  expect(onPress).toHaveBeenCalledWith(7);
  expect(screen.getByText('Đã dán POSM: 2')).toBeOnTheScreen();
});

test('posters are received once; a refusal is said in the app’s words', async () => {
  const onRefresh = jest.fn();
  const item = { id: 700, name: 'Vitasona', receiving_status: 0, status: 3 };
  const app = await openScreen('PosmCampaignDetailScreen', { item, onRefresh });
  await app.see('Close');
  current.backend.fail(POSTERS, 'errors', 1);
  await app.tap('Đã nhận poster ');
  await app.see('Không thể nhận poster');
  await app.tap('Đóng');
  await app.see('Chưa nhận');
  current.backend.fail(POSTERS, 'lost', 1);
  await app.tap('Đã nhận poster ');
  await app.tap('OK');
  await app.see('Đã nhận');
  expect(onRefresh).toHaveBeenCalledTimes(1);
  expect(asked(POSTERS)).toHaveLength(2);
  await app.tap('Xem chi tiết');
  await app.tap('Hộp đèn mặt tiền 1');
  await app.see('240 x 120 cm');
  await app.tap('Quầy thu ngân 2');
  await app.gone('240 x 120 cm');
});

test('posters are received for the store that is shown, though the phone is in another one by then', async () => {
  const [shown, next] = current.backend.world.stores;
  const item = { id: 700, name: 'Vitasona', receiving_status: 0 };
  const app = await openScreen('PosmCampaignDetailScreen', { item });
  await app.see(new RegExp(`^${shown!.code}`));
  act(() => void app.store.dispatch(actions.userSelectStore({ data: next })));
  await app.tap('Đã nhận poster ');
  await app.tap('OK');
  await app.see(new RegExp(`^${shown!.code}`));
  expect(asked(POSTERS)).toMatchObject([{ store: String(shown!.db_id) }]);
});

test('the places of a store stay under its name, though the phone is in another one by then', async () => {
  const [shown, next] = current.backend.world.stores;
  const app = await openScreen('DETAIL_REPORT_NEW_SCREEN', {
    item: { name_vi: 'Kệ đầu dãy', positions: [] },
  });
  await app.see(new RegExp(`^${shown!.code}`));
  act(() => void app.store.dispatch(actions.userSelectStore({ data: next })));
  await app.see(new RegExp(`^${shown!.code}`));
});

describe('a delivery', () => {
  /** The first delivery of a campaign that nobody has confirmed yet. */
  const item = { id: 101000, delivery: { name: 'Poster A1' } };

  async function fill(app: Awaited<ReturnType<typeof openScreen>>, quantity: string) {
    givePhotos('came.jpg');
    await app.tap('Chạm vào đây để thêm ảnh');
    await app.tap('Máy ảnh');
    await app.see('Xem ảnh 1');
    await app.type('Nhập số lượng vừa nhận', quantity);
  }

  async function open() {
    const onRefresh = jest.fn();
    const app = await openScreen('DETAIL_DELIVERY_POSM_SCREEN', { item, onRefresh });
    await app.see('Chưa nhận lần nào');
    return { ...app, fill: (quantity: string) => fill(app, quantity), onRefresh };
  }

  test('is found among the campaigns in its state', async () => {
    const app = await openScreen('LIST_DELIVERY_POSM_SCREEN');
    await app.see('Vitasona - Đề kháng khoẻ mùa lạnh');
    fireEvent.press(screen.getByRole('radio', { name: 'Closed' }));
    await app.gone('Vitasona - Đề kháng khoẻ mùa lạnh');
    await app.tap('Tất cả');
    await app.tap('Vitasona - Đề kháng khoẻ mùa lạnh');
    await app.tap('Xác nhận');
    await app.see('Chi tiết giao nhận POSM');
    expect(asked(CAMPAIGNS).map(({ status }) => status)).toEqual([undefined, '3', undefined]);
  });

  test('is received with a photo and a whole number', async () => {
    const app = await open();
    await app.tap('Xác nhận');
    await app.see('Bạn phải chọn hình ảnh');
    await app.tap('Đóng');
    await app.fill('');
    await app.tap('Xác nhận');
    await app.see('Bạn phải nhập số lượng phân bổ');
    await app.tap('Đóng');
    for (const quantity of ['-1', '1.5', 'hai']) {
      await app.type('Nhập số lượng vừa nhận', quantity);
      await app.tap('Xác nhận');
      await app.see(/số nguyên từ 0 trở lên/);
      await app.tap('Đóng');
    }
    await app.type('Nhập số lượng vừa nhận', '0');
    await app.tap('Xác nhận');
    await app.tap('OK');
    await app.see('Số lượng nhận: 0');
    expect(asked(RECEIVE)).toMatchObject([{ id: '101000', quantity: '0' }]);
    expect(app.onRefresh).toHaveBeenCalledTimes(1);
    expect(screen.getByPlaceholderText('Nhập số lượng vừa nhận').props.value).toBe('');
  });

  test('is received once, also when the answer is lost', async () => {
    const app = await open();
    await app.fill('2');
    leaveOut('employee_id');
    current.backend.fail(RECEIVE, 'lost', 1);
    await app.tap('Xác nhận');
    await app.tap('OK');
    await app.see('Số lượng nhận: 2');
    expect(asked(RECEIVE)).toHaveLength(1);
  });

  test('that a colleague has received meanwhile is shown, not received again', async () => {
    const app = await open();
    await app.fill('2');
    const { url, world } = current.backend;
    const form = new FormData();
    form.append('image', new Blob(['photo']), 'a.jpg');
    form.append('id', String(item.id));
    form.append('quantity', '2');
    const token = world.sessions.open(world.people.pharmacist);
    await act(async () => {
      await fetch(`${url}/posm/mobile/posm/delivery/update`, {
        method: 'POST',
        headers: { Authorization: `Bearer ${token}` },
        body: form,
      });
    });
    await app.tap('Xác nhận');
    await app.see(/Vừa có thêm một lần nhận/);
    await app.tap('Đóng');
    await app.see('Số lượng nhận: 2');
    expect(asked(RECEIVE)).toHaveLength(1);
  });

  test('shows no old quantities when they can’t be renewed after a receipt', async () => {
    const app = await open();
    await app.fill('1');
    current.backend.fail(RECEIVE, { delay: 300 }, 1);
    await app.tap('Xác nhận');
    await waitFor(() => expect(asked(RECEIVE)).toHaveLength(1));
    current.backend.fail(DELIVERY, 500, 2);
    await app.tap('OK');
    await app.see('Thử lại');
    expect(app.sees('Xác nhận')).toBe(false);
    await app.tap('Thử lại');
    await app.see('Số lượng nhận: 1');
  });

  test('has no old quantities among the others of its campaign either, until a retry succeeds', async () => {
    const app = await openScreen('CONFIRM_DELIVERY_POSM_SCREEN', { item: { id: 700 } });
    await app.tap('Xác nhận');
    await app.see('Chi tiết giao nhận POSM');
    await fill(app, '1');
    current.backend.fail(DELIVERIES, 500, 1);
    await app.tap('Xác nhận');
    await app.tap('OK');
    await app.goBack();
    await app.see('Thử lại');
    expect(app.sees('Số lượng phân bổ')).toBe(false);
    current.backend.fail(DELIVERIES, { delay: 300 }, 1);
    await app.tap('Thử lại');
    expect(app.sees('Số lượng phân bổ')).toBe(false);
    await app.see('Số lượng phân bổ');
  });
});
