import { waitFor } from '@testing-library/react-native';

import { storage } from '@/platform/storage';

import { maintenancesOf } from '../../../../backend/features/maintenance/createMaintenances';
import { openScreen } from '../../../../jest/openScreen';
import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';

const LIST = 'GET /maintenances/maintenances';
const STORES = 'GET /maintenances/ticket-user-stores';

afterEach(() => jest.useRealTimers());

describe('who looks after the repairs of some stores', () => {
  const current = withBackend('warehouse');
  const asked = () => current.backend.calls(LIST).map(({ variables }) => variables);

  test('begins with their tickets, also when these stores were not told at first', async () => {
    const codes = current.backend.world.stores.slice(0, 6).map(({ code }) => code);
    current.backend.fail(STORES, 'offline', 1);
    const app = await openScreen('STORE_MAINTAIN_LIST_NEW_SCREEN');
    await app.see('Lỗi kết nối');
    expect(asked()).toEqual([]);
    await app.tap('Tiếp nhận');
    await waitFor(() => expect(asked().at(-1)).toMatchObject({ store_codes: codes.join(), status: '1' }));
  });

  test('finds their tickets without any permission, for which the service writes null', async () => {
    const send = global.fetch;
    global.fetch = async (address, options) => {
      const answer = await send(address, options);
      if (!String(address).includes('/users/me')) return answer;
      const { meta, data } = (await answer.json()) as { meta: object; data: { record: object } };
      return Response.json({ meta, data: { record: { ...data.record, permissions: null } } });
    };
    const app = await openScreen('STORE_MAINTAIN_LIST_NEW_SCREEN');
    await app.see('HCM001');
    expect(app.sees('Tạo yêu cầu')).toBe(false);
  });

  test('finds the filter again that they applied, and nobody else does', async () => {
    const app = await openScreen('STORE_MAINTAIN_LIST_NEW_SCREEN');
    await app.see('HCM001');
    await app.tap('Bộ lọc');
    await app.tap('Chọn bộ phận');
    await app.tap(/^Bảo Trì/);
    await app.tap(/^HCM001/);
    await app.tap('Bỏ chọn (6)');
    await app.tap('HCM002');
    await app.tap('Xong');
    await app.tap('Lọc dữ liệu');
    const filter = { store_codes: 'HCM002', category_id: '2' };
    await waitFor(() => expect(asked().at(-1)).toMatchObject(filter));

    await app.tap('Bộ lọc');
    await app.tap('Xoá lọc');
    await waitFor(() => expect(asked().at(-1)).not.toHaveProperty('store_codes'));

    await openScreen('STORE_MAINTAIN_LIST_NEW_SCREEN');
    await waitFor(() => expect(asked().at(-1)).toMatchObject(filter));

    const saved = JSON.parse(storage.get('MAINTAIN_FILTER') ?? '') as object;
    storage.set({ MAINTAIN_FILTER: JSON.stringify({ ...saved, employee_id: '1' }) });
    await openScreen('STORE_MAINTAIN_LIST_NEW_SCREEN');
    await waitFor(() => expect(asked().at(-1)).not.toHaveProperty('category_id'));
  });

  test('keeps to these stores when another filter is applied before they were told', async () => {
    const codes = current.backend.world.stores.slice(0, 6).map(({ code }) => code);
    current.backend.fail(STORES, 'offline', 1);
    const app = await openScreen('STORE_MAINTAIN_LIST_NEW_SCREEN');
    await app.see('Lỗi kết nối');
    await app.tap('Bộ lọc');
    await app.tap('Chọn bộ phận');
    await app.tap(/^Bảo Trì/);
    await app.tap('Lọc dữ liệu');
    await waitFor(() =>
      expect(asked().at(-1)).toMatchObject({ store_codes: codes.join(), category_id: '2' }),
    );
    await app.tap('Bộ lọc');
    await app.see('HCM006');
  });

  test('loads once more when the same filter is applied again', async () => {
    const app = await openScreen('STORE_MAINTAIN_LIST_NEW_SCREEN');
    await app.see('HCM001');
    const before = asked().length;
    await app.tap('Bộ lọc');
    await app.tap('Lọc dữ liệu');
    await waitFor(() => expect(asked()).toHaveLength(before + 1));
  });

  test('finds what is new the next day, too, after a filter up to today', async () => {
    setToday('2026-03-04T17:00:00+07:00');
    const app = await openScreen('STORE_MAINTAIN_LIST_NEW_SCREEN');
    await app.see('HCM001');
    await app.tap('Bộ lọc');
    await app.tap('Đến ngày');
    await app.tap('Chọn');
    await app.tap('Lọc dữ liệu');
    await waitFor(() => expect(asked().at(-1)).toMatchObject({ created_at_lte: '2026-03-04' }));
    setToday('2026-03-05T08:00:00+07:00');
    await openScreen('STORE_MAINTAIN_LIST_NEW_SCREEN');
    await waitFor(() => expect(asked().at(-1)).toMatchObject({ created_at_lte: '2026-03-05' }));
  });
});

describe('a store', () => {
  const current = withBackend();

  test('finds a ticket by the digits of its code', async () => {
    const [ticket, other] = maintenancesOf(current.backend.world);
    const app = await openScreen('STORE_MAINTAIN_LIST_NEW_SCREEN');
    await app.see(other!.code);
    await app.type('Nhập mã bảo trì cần tìm', `BT ${ticket!.code}`);
    expect(app.sees(other!.code)).toBe(true);
    await app.tap('Tìm kiếm');
    await app.gone(other!.code);
    await app.see(ticket!.code);
  });
});
