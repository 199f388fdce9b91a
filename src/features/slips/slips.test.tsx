import { act, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { createAppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';

import { driversOf } from '../../../backend/features/slips/driversOf';
import { slipsOf } from '../../../backend/features/slips/slipsOf';
import { openScreen } from '../../../jest/openScreen';
import { leaveOut } from '../../../jest/phone';
import { withBackend } from '../../../jest/withBackend';

const CREATE = 'CreateWarehouseReceiveTransferTrackingMutation';
const EDIT = 'EditWarehouseReceiveTransferTrackingMutation';
const CANCEL = 'CancelWarehouseReceiveTransferTrackingMutation';
const COMPLETE = 'CompleteWarehouseReceiveTransferTrackingMutation';
const [NEW, COMPLETED, CANCELLED] = [0, 5, 6];

/** Nothing is sent in the first moment of the last step. */
const readSlip = () => act(() => new Promise((resolve) => setTimeout(resolve, 550)));

describe('at the warehouse', () => {
  const current = withBackend('warehouse');
  const runs = () => slipsOf(current.backend.world).runs;
  const newest = () => runs()[0]!;
  const calls = (name: string) => current.backend.calls().filter((call) => call.name === name);

  function open() {
    const store = createAppStore();
    store.dispatch(
      actions.userSelectStore({ data: current.backend.world.depot, error: { hasError: false } }),
    );
    return openScreen('ListExportWHTabScreen', undefined, store);
  }
  /** Both lists ask at the same time, so the question may not be the last. */
  const isAskedFor = (slips: object) =>
    waitFor(() =>
      expect(calls('ListExportWHScreenQuery').map(({ variables }) => variables)).toContainEqual(
        expect.objectContaining(slips),
      ),
    );
  const actOn = async (app: Awaited<ReturnType<typeof open>>, action: string) => {
    await app.tap(`Thao tác với phiếu ${newest().code}`);
    await app.tap(action);
  };

  /** The newest slip with another count, read once more and about to be sent. */
  async function openEdit() {
    const app = await open();
    await actOn(app, 'Sửa phiếu hàng');
    await app.tap('Tiếp tục');
    await app.type('Carton, điểm giao 1', '40');
    await app.tap('Tiếp tục');
    await readSlip();
    return app;
  }

  test('a slip is written in three steps, and once, though its answer gets lost', async () => {
    const count = runs().length;
    const app = await open();
    await app.tap('Tạo phiếu xuất hàng');
    await app.type('Nhập biển số xe, tên tài xế', '51C');
    await app.tap(/^Xem tất cả \d+$/);
    await app.tap('Nguyễn Hữu Nghĩa');
    await app.tap('Tiếp tục');
    await app.tap('Thêm điểm giao');
    await app.tap('Bấm chọn cửa hàng');
    await app.type('Nhập mã cửa hàng', 'HCM002');
    await app.tap('HCM002');
    await app.type('Carton, điểm giao 1', '-07x');
    await app.tap('Thêm điểm giao');
    current.backend.fail(CREATE, 'lost');
    await app.tap('Tiếp tục');
    await app.tap('Tiếp tục');
    expect(calls(CREATE)).toHaveLength(0);
    await readSlip();
    await app.tap('Tiếp tục');
    await app.see('Đã tạo phiếu xuất hàng');
    await app.tap('OK');
    await app.see(newest().code);

    expect(runs()).toHaveLength(count + 1);
    expect(newest().shipper?.name).toBe('Nguyễn Hữu Nghĩa');
    expect(
      newest().childrenWarehouseReceiveTransferTrackings.map(
        ({ store, quantity, small_plastic_quantity }) => [store.code, quantity, small_plastic_quantity],
      ),
    ).toEqual([['HCM002', 7, 0]]);
  });

  test('a slip without a store is not sent', async () => {
    const app = await open();
    await app.tap('Tạo phiếu xuất hàng');
    await app.tap('Tiếp tục');
    await app.tap('Thêm điểm giao');
    await app.tap('Thêm điểm giao');
    await app.type('Carton, điểm giao 2', '50');
    await app.tap('Tiếp tục');
    await app.see('Điểm giao 2 chưa chọn cửa hàng nên không có trong phiếu.');
    await readSlip();
    await app.tap('Tiếp tục');
    await app.see('Bạn chưa chọn cửa hàng');
    expect(calls(CREATE)).toHaveLength(0);
  });

  test('an edit begins with what the slip holds, and overwrites a colleague only when told', async () => {
    const app = await open();
    await actOn(app, 'Sửa phiếu hàng');
    await app.tap('Tiếp tục');
    const [part] = newest().childrenWarehouseReceiveTransferTrackings;
    expect(screen.getByLabelText('Carton, điểm giao 1').props.value).toBe(String(part!.quantity));
    await app.type('Carton, điểm giao 1', '40');
    await app.tap('Tiếp tục');
    await readSlip();

    part!.small_plastic_quantity = 99;
    await app.tap('Tiếp tục');
    await app.see(/^Phiếu vừa được cập nhật ở nơi khác/);
    expect(calls(EDIT)).toHaveLength(0);
    await app.tap('Đóng');
    await app.see('Phiếu vừa được cập nhật thành:');
    await app.see(/ 99 Nhựa nhỏ$/);
    await app.tap('Tiếp tục');
    await app.see(`Đã sửa phiếu ${newest().code}`);
    expect(newest().childrenWarehouseReceiveTransferTrackings[0]!.quantity).toBe(40);
  });

  test('an edit goes to the store whose slip it is, though the phone is in another by then', async () => {
    const app = await openEdit();
    const [data] = current.backend.world.stores;
    await act(async () => void app.store.dispatch(actions.userSelectStore({ data })));
    await app.tap('Tiếp tục');
    await app.see(`Đã sửa phiếu ${newest().code}`);
    expect(newest().childrenWarehouseReceiveTransferTrackings[0]!.quantity).toBe(40);
  });

  test('an edit leaves alone what a colleague has changed meanwhile, where nothing was typed', async () => {
    const app = await openEdit();
    const driver = driversOf(current.backend.world).find(({ db_id }) => db_id !== newest().shipper?.db_id)!;
    newest().shipper = driver;
    await app.tap('Tiếp tục');
    await app.tap('Đóng');
    await app.tap('Tiếp tục');
    await app.see(`Đã sửa phiếu ${newest().code}`);
    expect(newest().shipper).toBe(driver);
    expect(newest().childrenWarehouseReceiveTransferTrackings[0]!.quantity).toBe(40);
  });

  test('a slip that a colleague has cancelled is shown so, and no longer said to be replaced', async () => {
    const app = await openEdit();
    newest().db_status = CANCELLED;
    await app.tap('Tiếp tục');
    await app.tap('Đóng');
    await app.see(/^Phiếu này không còn sửa được nữa/);
    expect(app.sees(/^Bấm xác nhận để hoàn thành/)).toBe(false);
    await app.tap('Tiếp tục');
    expect(calls(EDIT)).toHaveLength(0);
    expect(calls('ListExportWHScreenQuery')).toHaveLength(3);
  });

  test("the phone's way back asks before a slip is given up", async () => {
    const app = await open();
    await app.tap('Tạo phiếu xuất hàng');
    await app.tap('Tiếp tục');
    await app.tap('Thêm điểm giao');
    await app.goBack();
    await app.see(/^Nội dung chưa lưu sẽ mất/);
    await app.tap('Hủy');
    await app.see('Điểm giao 1');
    // Who taps twice on the way back to the first step hits what stands there.
    await app.tap('Quay lại');
    await app.tap('Huỷ');
    await app.see(/^Nội dung chưa lưu sẽ mất/);
  });

  test('a cancelled slip can no longer be changed, though the answer gets lost', async () => {
    leaveOut('db_status');
    const app = await open();
    current.backend.fail(CANCEL, 'lost');
    await actOn(app, 'Huỷ phiếu hàng');
    await app.see(`Đã huỷ phiếu ${newest().code}`);
    await app.tap('OK');
    await app.see('Hủy');
    expect(newest().db_status).toBe(CANCELLED);
    expect(app.sees(`Thao tác với phiếu ${newest().code}`)).toBe(false);
  });

  test('a slip that a colleague has sent off is shown as it is now, and not cancelled', async () => {
    const app = await open();
    await app.see(newest().code);
    newest().db_status = 2;
    await actOn(app, 'Huỷ phiếu hàng');
    await app.see(/^Phiếu vừa được cập nhật ở nơi khác/);
    expect(calls(CANCEL)).toHaveLength(0);
    await app.tap('Đóng');
    await app.gone(`Thao tác với phiếu ${newest().code}`);
  });

  test('a slip that is deleted while it is being cancelled leaves the list', async () => {
    const app = await open();
    const { code } = newest();
    current.backend.fail(CANCEL, { delay: 300 }, 1);
    await actOn(app, 'Huỷ phiếu hàng');
    await waitFor(() => expect(calls(CANCEL)).toHaveLength(1));
    runs().shift();
    await app.see(/^Phiếu vừa được sửa hoặc xoá/);
    await app.tap('Đóng');
    await app.gone(code);
  });

  test('however many slips were written today, the earlier ones are listed, those of yesterday among them', async () => {
    for (const slip of runs().slice(0, 25)) slip.created_at = dayjs().format('YYYY-MM-DD HH:mm:ss');
    const app = await open();
    await app.see(newest().code);
    await app.tap('Trước đó');
    await app.see(runs()[25]!.code);
    expect(app.sees(newest().code)).toBe(false);
    // A service that counts a last day from its midnight gives none of that day.
    await isAskedFor({ created_at_less_than_equal: dayjs().format('YYYY-MM-DD') });
  });

  test('earlier slips are filtered, always for this store, by a lone date too', async () => {
    const app = await open();
    await app.see(newest().code);
    await app.tap('Trước đó');
    await app.tap('Bộ lọc');
    await app.tap('Hủy');
    await app.tap('Áp dụng bộ lọc');
    const store_id = current.backend.world.depot.db_id;
    await isAskedFor({ store_id, status: 'Cancelled' });
    await app.see('Hủy');

    await app.tap('Bộ lọc');
    const { onFilter } = app.topRoute().params as { onFilter: (filter: object) => void };
    await app.goBack();
    await act(async () => onFilter({ start_date: '2020-02-01' }));
    await isAskedFor({ store_id, created_at_greater_than_equal: '2020-02-01' });
    await app.see('Vận chuyển');
  });

  test('a filter without a choice is none, and one from yesterday on shows what is of today too', async () => {
    const app = await open();
    const { code } = newest();
    await app.tap('Trước đó');
    await app.gone(code);
    const isOn = { text: 'đang lọc' };
    await app.tap('Bộ lọc');
    await app.tap('Áp dụng bộ lọc');
    expect(screen.getByLabelText('Bộ lọc')).not.toHaveAccessibilityValue(isOn);

    await app.tap('Bộ lọc');
    const { onFilter } = app.topRoute().params as { onFilter: (filter: object) => void };
    await app.goBack();
    await act(async () => onFilter({ start_date: dayjs().subtract(1, 'day').format('YYYY-MM-DD') }));
    expect(screen.getByLabelText('Bộ lọc')).toHaveAccessibilityValue(isOn);
    await app.see(code);
  });
});

describe('at a store', () => {
  const current = withBackend('pharmacist');

  test('who applies the same filter again sees how things stand now', async () => {
    const app = await openScreen('ImportWHScreen');
    const part = slipsOf(current.backend.world)
      .runs.flatMap((run) => run.childrenWarehouseReceiveTransferTrackings)
      .find(({ store, db_status }) => store.code === 'HCM001' && db_status === NEW);
    await app.see(part!.code);
    await app.tap('Bộ lọc');
    await app.tap('Hủy');
    await app.tap('Áp dụng bộ lọc');
    await app.see('Hủy');
    expect(app.sees(part!.code)).toBe(false);

    part!.db_status = CANCELLED;
    await app.tap('Bộ lọc');
    await app.tap('Áp dụng bộ lọc');
    await app.see(part!.code);
    expect(current.backend.calls('ImportWHScreenQuery')).toHaveLength(3);
  });

  test('what has arrived is confirmed, and the total stays', async () => {
    const parts = slipsOf(current.backend.world)
      .runs.flatMap((run) => run.childrenWarehouseReceiveTransferTrackings)
      .filter(({ store }) => store.code === 'HCM001');
    const part = parts.find(({ db_status }) => db_status === NEW)!;
    for (const other of parts) if (other !== part) other.db_status = COMPLETED;
    leaveOut('db_status');
    const app = await openScreen('ImportWHScreen');
    await app.see(`${parts.length} phiếu`);
    current.backend.fail(COMPLETE, 'lost');
    await app.tap('Xác nhận');
    await app.see(`Đã nhận phiếu ${part.code}`);
    await app.tap('OK');
    await app.see(`${parts.length} phiếu`);
    expect(app.sees('Xác nhận')).toBe(false);
    expect(part.db_status).toBe(COMPLETED);
    expect(part.parent!.db_status).toBeGreaterThan(NEW);
  });

  test('counts that the store has not seen are shown, not confirmed', async () => {
    const parts = slipsOf(current.backend.world)
      .runs.flatMap((run) => run.childrenWarehouseReceiveTransferTrackings)
      .filter(({ store }) => store.code === 'HCM001');
    const part = parts.find(({ db_status }) => db_status === NEW)!;
    for (const other of parts) if (other !== part) other.db_status = COMPLETED;
    const app = await openScreen('ImportWHScreen');
    await app.see('Xác nhận');
    part.large_plastic_quantity = 52;
    await app.tap('Xác nhận');
    await app.see(/^Phiếu vừa được cập nhật ở nơi khác/);
    expect(part.db_status).toBe(NEW);
    await app.tap('Đóng');
    await app.see('52');
    await app.tap('Xác nhận');
    await app.see(`Đã nhận phiếu ${part.code}`);
  });

  test('a slip that the warehouse has written anew is shown, not confirmed, and not said to be lost', async () => {
    const { runs, load } = slipsOf(current.backend.world);
    const parts = runs
      .flatMap((run) => run.childrenWarehouseReceiveTransferTrackings)
      .filter(({ store }) => store.code === 'HCM001');
    const part = parts.find(({ db_status }) => db_status === NEW)!;
    for (const other of parts) if (other !== part) other.db_status = COMPLETED;
    const app = await openScreen('ImportWHScreen');
    await app.see('Xác nhận');
    const run = part.parent!;
    load(run, { shipper: run.shipper, loads: [{ ...part, quantity: 52 }] });
    await app.tap('Xác nhận');
    await app.see(/^Phiếu vừa được sửa hoặc xoá/);
    await app.tap('Đóng');
    await app.see('52');
    expect(current.backend.calls(COMPLETE)).toHaveLength(0);
    await app.tap('Xác nhận');
    await app.see(`Đã nhận phiếu ${part.code}`);
  });
});
