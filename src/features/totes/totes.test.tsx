import { act, screen, waitFor } from '@testing-library/react-native';
import { Vibration } from 'react-native';

import { createAppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';

import { totesOf } from '../../../backend/features/totes/totesOf';
import { openScreen } from '../../../jest/openScreen';
import { showCode, typeCodes } from '../../../jest/phone';
import { withBackend } from '../../../jest/withBackend';

const current = withBackend();
const calls = (name: string) => current.backend.calls(name);
const shops = () => current.backend.world.stores;

type Scanner = 'TabBarcodeWHScreen' | 'TAB_BARCODE_TRANSPOSTER_SCREEN';

/** Opens the screen on a scanner handset; `scan` types codes as it does, all before the app can draw anything. */
async function openOnHandset(route: Scanner, store = createAppStore()) {
  store.dispatch(actions.checkScanDevice({ data: true }));
  const app = await openScreen(route, undefined, store);
  await app.see('nhập barcode');
  const scan = (...codes: string[]) => typeCodes('nhập barcode', ...codes);
  const send = async () => {
    await app.tap('Xác nhận tất cả');
    await app.tap('Ok');
  };
  return { ...app, scan, send };
}

const codesIn = ({ store }: Awaited<ReturnType<typeof openOnHandset>>) =>
  store.getState().barcodeWH.barcodesIn.map(({ barcode }) => barcode);

describe('at the warehouse', () => {
  test('a handset is quicker than the phone, and every code is taken once, in order', async () => {
    const app = await openOnHandset('TabBarcodeWHScreen');
    // How quickly the codes come says what is left of the last one, however busy this machine is.
    const time = Date.now();
    const clock = jest.spyOn(Date, 'now').mockReturnValue(time);
    await app.scan('S900', 'L901', 'L901', 'C902');
    // The field still held the last code when this one came.
    await app.scan('S903', 'S903S904');
    clock.mockReturnValue(time + 3000);
    await app.scan('S903S904S905');
    expect(codesIn(app)).toEqual(['S900', 'L901', 'C902', 'S903', 'S904', 'S905']);
    await app.see('Danh sách đã quét (6)');

    // The key behind the code came twice.
    await app.scan('S906', 'S906');
    expect(app.sees(/đã tồn tại/)).toBe(false);
    clock.mockRestore();
    await app.scan('S900');
    await app.see('Barcode S900 đã tồn tại');
    await app.scan('X907');
    await app.see(/^Barcode KHÔNG bắt đâu/);
    expect(codesIn(app)).toHaveLength(8);
  });

  test('a handset lets it be felt that a question or an outcome waits, which no code gets past', async () => {
    const app = await openOnHandset('TabBarcodeWHScreen');
    const buzz = jest.spyOn(Vibration, 'vibrate').mockClear();
    await app.scan('S900');
    expect(buzz).not.toHaveBeenCalled();
    await app.tap('Xác nhận tất cả');
    expect(buzz).toHaveBeenCalledTimes(1);
    await app.tap('Ok');
    await app.see('Bạn đã xác nhận thành công');
    expect(buzz).toHaveBeenCalledTimes(2);
  });

  test('refused totes stay and say why; the others are gone, and so is the dialog of a lost answer', async () => {
    const app = await openOnHandset('TabBarcodeWHScreen');
    await app.scan('S900', 'X901', 'L902');
    current.backend.fail('CreateWarehouseToteTrackingMutation', 'lost');
    await app.send();
    await app.see(/chưa rõ kho đã ghi nhận/);
    await app.tap('Đồng ý');
    current.backend.mend();
    current.backend.fail('CreateWarehouseToteTrackingMutation', 'nothing', 1);
    await app.send();
    await app.see(/chưa rõ kho đã ghi nhận/);
    await app.tap('Đồng ý');
    expect(codesIn(app)).toHaveLength(3);

    const buzz = jest.spyOn(Vibration, 'vibrate').mockClear();
    await app.send();
    await app.see('Không tìm thấy tote này trên hệ thống');
    // The question was felt, and so is this.
    expect(buzz).toHaveBeenCalledTimes(2);
    expect(codesIn(app)).toEqual(['X901']);
    const recorded = totesOf(current.backend.world).trackings;
    expect(recorded.map(({ tote_id, action }) => `${tote_id} ${action}`)).toEqual(['S900 In', 'L902 In']);
  });

  test('totes wait for the store where they were scanned, and without one join the next', async () => {
    const app = await openOnHandset('TabBarcodeWHScreen');
    const [first, second] = shops();
    const moveTo = (data?: typeof first) =>
      act(async () => app.store.dispatch(actions.userSelectStore({ data })));
    await app.scan('S900');
    await moveTo(undefined);
    await app.scan('S901');
    await app.tap('Xác nhận tất cả');
    await app.see('Bạn phải chọn cửa hàng ');
    await app.tap('Đồng ý');
    expect(calls('CreateWarehouseToteTrackingMutation')).toEqual([]);

    await moveTo(second);
    await app.see(`Còn 1 mã chưa gửi của ${first?.code}. Chúng hiện lại khi bạn cập nhật về cửa hàng đó.`);
    await app.send();
    await app.see('Bạn đã xác nhận thành công');
    await app.tap('Đồng ý');
    await moveTo(first);
    await app.send();
    await app.see('Bạn đã xác nhận thành công');
    expect(calls('CreateWarehouseToteTrackingMutation').map(({ variables }) => variables)).toEqual([
      { store_id: second?.db_id, action: 'In', tote_ids: ['S901'] },
      { store_id: first?.db_id, action: 'In', tote_ids: ['S900'] },
    ]);
  });

  test('nothing is sent to a store that the employee may have left while the question was open', async () => {
    const app = await openOnHandset('TabBarcodeWHScreen');
    const [, second] = shops();
    await app.scan('S900');
    await app.tap('Xác nhận tất cả');
    await act(async () => app.store.dispatch(actions.userSelectStore({ data: second })));
    await app.tap('Ok');
    await app.see(/^Cửa hàng vừa đổi/);
    expect(calls('CreateWarehouseToteTrackingMutation')).toEqual([]);
  });
});

describe('in a store', () => {
  test('a tote waits for its seal, whatever happens in between', async () => {
    const app = await openOnHandset('TAB_BARCODE_TRANSPOSTER_SCREEN');
    const list = () =>
      app.store.getState().transposter.barcodesIn.map(({ tote_id, seal_number }) => [tote_id, seal_number]);
    const buzz = jest.spyOn(Vibration, 'vibrate').mockClear();
    // A seal was missed: the next one is another tote's.
    await app.scan('S10001', 'S10002', '700002');
    await app.see('Vui lòng nhập mã theo thứ tự nhập tote xong seal');
    await app.see('Chưa ghi: S10002, 700002');
    expect(buzz).toHaveBeenCalledTimes(2);
    expect(list()).toEqual([['S10001', undefined]]);
    await app.tap('Đã hiểu');

    await app.tap('Đổi chiều nhập, xuất');
    await app.scan('778');
    await app.tap('Đổi chiều nhập, xuất');
    await app.scan('700001', 'C10005', 'L10003');
    expect(list()).toEqual([
      ['S10001', '700001'],
      ['C10005', undefined],
      ['L10003', undefined],
    ]);

    await app.tap('Chọn mã để xoá');
    await app.tap('Chọn Tote id: L10003');
    await app.tap('Xoá (1)');
    await app.tap('Đóng');
    await app.scan('700003');
    await app.tap('Đã hiểu');
    expect(list()).toHaveLength(2);
  });

  test('no tote is sent without the seal that it waits for', async () => {
    const app = await openOnHandset('TAB_BARCODE_TRANSPOSTER_SCREEN');
    await app.scan('S10001');
    await app.tap('Xác nhận tất cả');
    await app.see('Vui lòng scan theo thứ tự scan tote xong scan seal');
    await app.tap('OK');
    await app.scan('700001');
    await app.send();
    await app.see('Nhận hàng thành công');
    expect(calls('storeScanInToteMutation').map(({ variables }) => variables.tote_list)).toEqual([
      [{ tote_id: 'S10001', seal_number: '700001' }],
    ]);
  });

  test('takes no code before it is known whether seals are scanned', async () => {
    current.backend.fail('storeScanInToteListQuery', 'offline');
    const app = await openScreen('TAB_BARCODE_TRANSPOSTER_SCREEN');
    await app.tap('Nhập hàng');
    await app.see(/^Chưa biết cửa hàng này có quét seal/);
    expect(app.sees('Bắt đầu quét mã')).toBe(false);
    current.backend.mend();
    await app.tap('Thử lại');
    await app.tap('Bắt đầu quét mã');
    await showCode('700001');
    await app.see('Vui lòng nhập mã theo thứ tự nhập tote xong seal');
    await app.tap('OK');
  });

  test.each([
    ['lost', 'Nhận hàng thành công'],
    ['ignored', /^Có lỗi xảy ra/],
  ] as const)(
    'where the service keeps no list of what comes, every code is a tote, also when the answer is %s',
    async (failure, message) => {
      const app = await openOnHandset('TAB_BARCODE_TRANSPOSTER_SCREEN');
      const data = shops()[4]!;
      const store_code = data.code!;
      // It did scan seals once.
      app.store.dispatch(actions.setToteStoreType({ store_code, store_type: 'store' }));
      await act(async () => app.store.dispatch(actions.userSelectStore({ data })));
      await waitFor(() => expect(app.store.getState().transposter.storeTypes[store_code]).toBe(''));
      await app.scan('S50001', 'S50002');
      current.backend.fail('storeScanInToteMutation', failure, 1);
      await app.send();
      await app.see(message);
    },
  );

  test('an answer that says nothing of the list leaves what is known of the seals', async () => {
    const store = createAppStore();
    store.dispatch(actions.setToteStoreType({ store_code: 'HCM001', store_type: 'store' }));
    jest.spyOn(console, 'error').mockImplementation();
    const reach = global.fetch;
    global.fetch = async (...call) => {
      const answer = await reach(...call);
      return new Response((await answer.text()).replace('"storeScanInToteListQuery":', '"other":'), answer);
    };
    const app = await openOnHandset('TAB_BARCODE_TRANSPOSTER_SCREEN', store);
    await waitFor(() => expect(console.error).toHaveBeenCalledWith(expect.stringMatching('did not contain')));
    await app.scan('S10001', '700001');
    expect(store.getState().transposter.barcodesIn).toMatchObject([
      { tote_id: 'S10001', seal_number: '700001' },
    ]);
  });

  test('sends no totes scanned earlier before it is known whether they need seals', async () => {
    current.backend.fail('storeScanInToteListQuery', 'offline');
    const store = createAppStore();
    store.dispatch(actions.setListBarCodeToteIn({ barcodesIn: [{ tote_id: 'S10001' }] }));
    store.dispatch(actions.checkScanDevice({ data: true }));
    const app = await openScreen('TAB_BARCODE_TRANSPOSTER_SCREEN', undefined, store);
    await app.see('Tote id: S10001');
    await app.see(/^Chưa biết cửa hàng này có quét seal/);
    await app.tap('Xác nhận tất cả');
    await app.tap('OK');
    expect(app.sees('Ok')).toBe(false);
    expect(calls('storeScanInToteMutation')).toHaveLength(0);
  });

  test('a lost answer is no failure when the service has the totes', async () => {
    const app = await openOnHandset('TAB_BARCODE_TRANSPOSTER_SCREEN');
    await app.scan('S10001', '700001', 'C10005');
    current.backend.fail('storeScanInToteMutation', 'lost');
    await app.send();
    await app.see('Nhận hàng thành công');
    expect(app.store.getState().transposter.barcodesIn).toEqual([]);
    expect(calls('storeScanInToteMutation')).toHaveLength(1);
  });

  test('beside a refused tote, the others say that they are recorded', async () => {
    const app = await openOnHandset('TAB_BARCODE_TRANSPOSTER_SCREEN');
    await app.scan('S10001', '700001', 'C99999');
    await app.send();
    await app.see('Tote không thuộc đơn hàng giao đến cửa hàng này');
    await app.see('Đã ghi nhận');
    await app.scan('C10005');
    expect(app.store.getState().transposter.barcodesIn).toMatchObject([
      { tote_id: 'S10001', isRecorded: true },
      { tote_id: 'C99999', isRecorded: false },
      { tote_id: 'C10005' },
    ]);
    await app.tap('Chọn mã để xoá');
    await app.tap('Chọn Tote id: C99999');
    await app.tap('Xoá (1)');
    await app.tap('Đóng');
    await app.send();
    await app.see('Nhận hàng thành công');
    expect(app.store.getState().transposter.barcodesIn).toEqual([]);
  });

  test('a recorded tote stays so when it has gone on before the list is sent again', async () => {
    const app = await openOnHandset('TAB_BARCODE_TRANSPOSTER_SCREEN');
    await app.scan('S10001', '700001', 'C99999');
    await app.send();
    await app.see('Đã ghi nhận');
    const { totes } = totesOf(current.backend.world);
    totes.find(({ tote_id }) => tote_id === 'S10001')!.place = 'returning';
    await app.send();
    await waitFor(() => expect(screen.getAllByText(/^Tote không thuộc/)).toHaveLength(2));
    await app.see('Đã ghi nhận');
  });

  test('a seal that was corrected after a lost answer is not said to be saved', async () => {
    const app = await openOnHandset('TAB_BARCODE_TRANSPOSTER_SCREEN');
    await app.scan('S10001', '700001');
    current.backend.fail('storeScanInToteMutation', 'lost', 1);
    current.backend.fail('storeScanOutToteListQuery', 'offline', 1);
    await app.send();
    await app.see(/^Mất kết nối nên chưa rõ/);
    await app.tap('Đồng ý');
    await app.tap('Chọn mã để xoá');
    await app.tap('Chọn Tote id: S10001');
    await app.tap('Xoá (1)');
    await app.tap('Đóng');
    await app.scan('S10001', '700002');
    await app.send();
    await app.see(/^Nội dung của lần gửi trước đã được ghi nhận/);
    expect(calls('storeScanInToteMutation')).toHaveLength(1);
  });

  test('after one lost answer the next one is no failure either, though it is about totes received before', async () => {
    const app = await openOnHandset('TAB_BARCODE_TRANSPOSTER_SCREEN');
    await app.scan('S10001', '700001', 'S99999', '700999');
    current.backend.fail('storeScanInToteMutation', 'lost', 1);
    await app.send();
    await app.see('Lỗi kết nối');
    await app.tap('Đồng ý');
    // The service has the first one by now.
    await app.tap('Chọn mã để xoá');
    await app.tap('Chọn Tote id: S99999');
    await app.tap('Xoá (1)');
    await app.tap('Đóng');
    await app.scan('C10005');
    current.backend.fail('storeScanInToteMutation', 'lost', 1);
    await app.send();
    await app.see('Nhận hàng thành công');
    expect(app.store.getState().transposter.barcodesIn).toEqual([]);
  });

  test('who gives back totes that are gone is told which, and sees those that are left', async () => {
    const totes = totesOf(current.backend.world).totes.filter(({ tote_id }) =>
      /^(S10025|L10027)$/.test(tote_id),
    );
    for (const tote of totes) tote.place = 'scannedOut';
    const summary = { type_s_quantity: 1, type_l_quantity: 1, type_c_quantity: 0, total_quantity: 2, totes };
    const app = await openScreen('TOTE_INFO', {
      data: { data: { ...summary, type_view: 'scan_out' }, driverCode: '51C-123.45' },
    });
    await app.see('L10027');
    // The totes are this store's, though the phone is in another by then.
    await act(async () => app.store.dispatch(actions.userSelectStore({ data: shops()[1] })));
    totes[1]!.place = 'returning';
    await app.tap('Xác nhận');
    await app.tap('Đồng ý');
    await app.see(/^Tote không còn chờ trả ở cửa hàng này: L10027\./);
    expect(app.sees(/thất bại/)).toBe(false);
    expect(calls('storeRequestReturnTotesMutation')).toEqual([]);
    await app.tap('OK');
    await app.gone('L10027');
    await app.tap('Xác nhận');
    await app.tap('Đồng ý');
    await app.see('Gửi yêu cầu trả hàng thành công');
    expect(totes[0]!.place).toBe('returning');
  });

  test('totes are given back to the driver whose plate was read, also when the first try fails', async () => {
    const app = await openOnHandset('TAB_BARCODE_TRANSPOSTER_SCREEN');
    await app.tap('Đổi chiều nhập, xuất');
    await app.tap('TRẢ HÀNG');
    await app.tap('Nhập biển số');
    await app.see('Hiện chưa có tote nào đê trả');
    await app.tap('OK');
    await app.scan('S10025', 'L10027');
    await app.send();
    await app.see('Scan out thành công !');
    await app.tap('Đồng ý');

    current.backend.fail('storeTotesScanedQuery', 'errors');
    await app.tap('TRẢ HÀNG');
    await app.tap('Bắt đầu quét mã');
    await showCode(' 51C-123.45 ;x');
    await app.see('Thử lại');
    current.backend.mend();
    await app.tap('Thử lại');
    await app.tap('L10027');
    await app.tap('Xác nhận');
    await app.tap('Đồng ý');
    await app.see('Gửi yêu cầu trả hàng thành công');
    await app.tap('OK');
    await app.see('Barcode Xuất Hàng');
    expect(calls('storeRequestReturnTotesMutation')[0]?.variables).toMatchObject({
      truck_id: '51C-123.45',
      store_code: 'HCM001',
      tote_list: [{ tote_id: 'S10025' }],
    });
  });

  test('a delivery is confirmed only by the store that it was brought to', async () => {
    const { people } = current.backend.world;
    const data = {
      notify_action_id: 'delivery-1',
      data: {
        type_s_quantity: 2,
        type_l_quantity: 1,
        type_c_quantity: 0,
        total_quantity: 3,
        to_store: shops()[0],
      },
    };
    const app = await openScreen('TOTE_INFO', { data });
    const confirm = async () => {
      await app.tap('Xác nhận');
      await app.tap('Đồng ý');
    };
    await act(async () => app.store.dispatch(actions.userSelectStore({ data: shops()[1] })));
    await confirm();
    await app.see(/giao đến cửa hàng khác/);
    await app.tap('Đóng');
    expect(calls('storeConfirmReceivedMutation')).toEqual([]);

    await act(async () => app.store.dispatch(actions.userSelectStore({ data: people.pharmacist.stores[0] })));
    await confirm();
    await app.see('Xác nhận thành công');
  });

  test('a delivery that has other totes by now is shown with all of them before it is confirmed', async () => {
    const { totes } = totesOf(current.backend.world);
    const brought = totes.slice(0, 3);
    const data = { type_s_quantity: 2, type_l_quantity: 1, total_quantity: 3, totes: brought };
    const app = await openScreen('TOTE_INFO', { data: { notify_action_id: 'delivery-1', data } });
    for (const tote of brought.slice(0, 2)) tote.place = 'store';
    await app.tap('Xác nhận');
    await app.tap('Đồng ý');
    await app.see(/^Số thùng của đơn hàng này vừa thay đổi/);
    await app.tap('OK');
    // One of each kind.
    expect(screen.getAllByText('1')).toHaveLength(3);
    await app.see('3');
    await app.tap('Xác nhận');
    await app.tap('Đồng ý');
    await app.see('Xác nhận thành công');
  });

  test('a delivery that a colleague has confirmed can’t be confirmed again', async () => {
    totesOf(current.backend.world).confirmed.add('delivery-1');
    const app = await openScreen('TOTE_INFO', {
      data: { notify_action_id: 'delivery-1', data: { type_s_quantity: 2, total_quantity: 2 } },
    });
    await app.tap('Xác nhận');
    await app.tap('Đồng ý');
    await app.see('Đơn hàng này đã được xác nhận trước đó.');
    await app.tap('OK');
    await app.tap('Xác nhận');
    expect(app.sees('Đồng ý')).toBe(false);
  });
});
