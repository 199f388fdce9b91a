import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Alert, Vibration } from 'react-native';
import { legacy_createStore as createStore, type Reducer } from 'redux';

import { ServiceError } from '@/data/ServiceError';
import { RouteContext } from '@/navigation/useRoute';
import { Camera } from '@/platform/Camera';
import { systemAlert } from '@/platform/systemAlert';
import { actions } from '@/store/actions';
import { rootReducer, type RootState } from '@/store/rootReducer';

import { inStore } from '../../../jest/inStore';
import { typeCodes } from '../../../jest/phone';
import { ScannerFrame } from './ScannerFrame';

jest.mock('@/platform/Camera', () => ({ Camera: jest.fn(() => null) }));
jest.mock('@/platform/useCameraAccess', () => ({ useCameraAccess: () => 'granted' }));

const { focus } = jest.requireActual<{ default: { focus: jest.Mock } }>(
  '@react-native/jest-preset/jest/MockNativeMethods',
).default;
const alert = jest.spyOn(Alert, 'alert');
/** Presses the first button of the alert that came last. */
const closeAlert = () => act(async () => alert.mock.lastCall![2]![0]!.onPress!());

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.clearAllMocks();
  jest.useRealTimers();
});

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

function open(props: Partial<ComponentProps<typeof ScannerFrame>> = {}) {
  const store = createStore(rootReducer as unknown as Reducer<RootState>);
  const onCode = jest.fn<Promise<void> | void, [code: string]>();
  const route = { key: 'scanner-1', routeName: 'ReceiptScanScreen' };
  const at = (isOnTop: boolean) => (
    <RouteContext value={{ route, isOnTop }}>
      <ScannerFrame hint="Hướng camera vào mã vạch" onCode={(code) => onCode(code)} {...props} />
    </RouteContext>
  );
  const { rerender } = render(at(true), inStore(store));
  return {
    store,
    onCode,
    dispatch: (action: object) => act(() => store.dispatch(action as never)),
    cover: () => rerender(at(false)),
    comeBack: () => rerender(at(true)),
    show: (data?: string) =>
      act(async () => jest.mocked(Camera).mock.lastCall![0].onBarcodeScanned!({ type: 'qr', data } as never)),
  };
}

it('takes the next code when the work on the last one has ended', async () => {
  const { show, onCode } = open();
  let endWork = () => {};
  onCode.mockReturnValueOnce(new Promise<void>((resolve) => (endWork = resolve)));

  await show('0893458806305');
  await wait(5000);
  await show('B');
  expect(onCode.mock.calls).toEqual([['893458806305']]);

  endWork();
  await wait(0);
  await show('B');
  expect(onCode).toHaveBeenLastCalledWith('B');
});

it('reads nothing under an overlay, and goes on when it is closed', async () => {
  const { show, onCode, dispatch } = open();
  dispatch(actions.appSetProps({ showLoading: true, error: { message: 'Mã QR không hợp lệ' } }));
  await show('A');
  expect(onCode).not.toHaveBeenCalled();
  dispatch(actions.appSetProps({ showLoading: false, error: null }));
  await show('A');
  expect(onCode).toHaveBeenCalledWith('A');
});

it('reads nothing under an alert of the system', async () => {
  const { show, onCode } = open({ rearmAfter: 0 });
  onCode.mockImplementationOnce(() => void systemAlert('Thông báo', 'Đã lưu'));
  await show('A');
  await wait(0);
  await show('B');
  expect(onCode).toHaveBeenCalledTimes(1);
  await closeAlert();
  await show('B');
  expect(onCode).toHaveBeenLastCalledWith('B');
});

it('reads a code again only when it has left the picture, also after another screen', async () => {
  const { show, onCode, cover, comeBack } = open();
  const keepShowing = async (code: string) => {
    for (let time = 0; time < 3000; time += 500) {
      await show(code);
      await wait(500);
    }
  };
  await keepShowing('A');
  expect(screen.getByText(/Đưa mã ra khỏi khung hình/)).toBeTruthy();
  cover();
  await wait(60_000);
  comeBack();
  await keepShowing('A');
  expect(onCode).toHaveBeenCalledTimes(1);

  await wait(1500);
  expect(screen.queryByText(/Đưa mã ra khỏi khung hình/)).toBeNull();
  await show('A');
  expect(onCode).toHaveBeenCalledTimes(2);
});

it('reads again after another screen, whatever became of the last code', async () => {
  const { show, onCode, cover, comeBack } = open();
  onCode.mockReturnValue(new Promise(() => {}));
  await show('A');
  cover();
  comeBack();
  await show('B');
  expect(onCode).toHaveBeenLastCalledWith('B');
});

it('says why a code led nowhere, and reads on', async () => {
  const { show, onCode, store, dispatch } = open();
  onCode.mockRejectedValueOnce(new ServiceError('Không có sản phẩm'));
  await show('A');
  expect(store.getState().app.error?.message).toBe('Không có sản phẩm');
  dispatch(actions.appSetProps({ showLoading: false, error: null }));
  await wait(2000);

  for (const blank of [undefined, ' ']) {
    alert.mockClear();
    await show(blank);
    expect(alert.mock.lastCall!.slice(0, 2)).toEqual(['Thông báo', 'QRCode không đúng']);
    await closeAlert();
    await wait(2000);
  }

  await show('B');
  expect(onCode.mock.calls).toEqual([['A'], ['B']]);
});

it('waits for its button where every read is started by hand', async () => {
  const { show, onCode } = open({ startsByHand: true });
  await show('A');
  expect(onCode).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Bắt đầu quét mã'));
  await show('A');
  await wait(5000);
  await show('B');
  expect(onCode.mock.calls).toEqual([['A']]);
  expect(screen.getByText('Dừng quét mã')).toBeTruthy();
});

it('stays armed by hand, however soon after the last code', async () => {
  const { show, onCode } = open({ startsByHand: true });
  for (const code of ['A', 'B']) {
    fireEvent.press(screen.getByText('Bắt đầu quét mã'));
    await wait(2500);
    await show(code);
  }
  expect(onCode.mock.calls).toEqual([['A'], ['B']]);
});

describe('on a scanner handset', () => {
  const openOnHandset = (props: Parameters<typeof open>[0] = {}) => {
    const opened = open({ placeholder: 'Nhập mã SKU', onSearch: jest.fn(), ...props });
    opened.dispatch(actions.checkScanDevice({ data: true }));
    jest.mocked(Camera).mockClear();
    return opened;
  };

  it.each([
    [undefined, ['893458806305', 'P00004']],
    ['typed', ['0893458806305', 'P00004;LO1;30/06/2028']],
  ] as const)(
    'takes each label that is typed, and leaves the camera alone (isVerbatim: %s)',
    async (isVerbatim, codes) => {
      const { onCode } = openOnHandset({ isVerbatim });
      await typeCodes('Nhập mã SKU', '0893458806305', 'P00004;LO1;30/06/2028');
      expect(onCode.mock.calls).toEqual(codes.map((code) => [code]));
      expect(Camera).not.toHaveBeenCalled();
    },
  );

  it('takes what is typed also above its camera', async () => {
    const { onCode } = openOnHandset({ alwaysCamera: true, placeholder: undefined, onSearch: undefined });
    expect(screen.getByText('Hướng camera vào mã vạch')).toBeTruthy();
    await typeCodes('Quét hoặc nhập mã', 'A');
    expect(onCode).toHaveBeenCalledWith('A');
  });

  it('leaves the focus to what opens for a code that its camera has read', async () => {
    const { show, onCode, dispatch } = open({ alwaysCamera: true });
    dispatch(actions.checkScanDevice({ data: true }));
    onCode.mockReturnValue(new Promise(() => {}));
    await show('A');
    focus.mockClear();
    fireEvent(screen.getByPlaceholderText('Quét hoặc nhập mã'), 'blur');
    await wait(500);
    expect(focus).not.toHaveBeenCalled();
  });

  it('has a keyboard above its camera only for who touches the field', () => {
    openOnHandset({ alwaysCamera: true, onSearch: undefined });
    const field = screen.getByPlaceholderText('Nhập mã SKU');
    const hasKeyboard = () => field.props.showSoftInputOnFocus;
    expect(hasKeyboard()).toBe(false);
    fireEvent(field, 'pressIn');
    expect(hasKeyboard()).toBe(true);
    fireEvent(field, 'blur');
    expect(hasKeyboard()).toBe(false);
  });

  it('lets it be felt that a code led nowhere', async () => {
    const { onCode } = openOnHandset();
    const buzz = jest.spyOn(Vibration, 'vibrate');
    await typeCodes('Nhập mã SKU', 'A');
    expect(buzz).not.toHaveBeenCalled();
    onCode.mockRejectedValueOnce(new ServiceError('Không có sản phẩm'));
    await typeCodes('Nhập mã SKU', 'B');
    expect(buzz).toHaveBeenCalledTimes(1);
  });
});
