import { act, renderHook } from '@testing-library/react-native';
import { Alert, AppState, type AlertButton } from 'react-native';

import { leaveAndReturn } from '../../jest/phone';
import type * as SystemAlert from './systemAlert';
import { readyToRestart, systemAlert, useHasSystemAlert } from './systemAlert';

interface Dialog {
  title: string;
  buttons: AlertButton[];
  onDismiss: () => void;
}

/** As React Native's `DialogModule` has it: one dialog, and what comes while the app is away is forgotten. */
let dialog: Dialog | undefined;
const alert = jest.spyOn(Alert, 'alert').mockImplementation((title, _, buttons = [], options = {}) => {
  if (AppState.currentState === 'background') return;
  const before = dialog;
  dialog = { title, buttons, onDismiss: () => options.onDismiss?.() };
  before?.onDismiss();
});
const clock = jest.spyOn(Date, 'now').mockReturnValue(0);
const wait = (milliseconds: number) => clock.mockReturnValue(Date.now() + milliseconds);

beforeEach(() => {
  alert.mockClear();
  wait(60_000);
});

/** A press of the back button, or a tap beside the alert. */
function leaveAfter(milliseconds: number) {
  wait(milliseconds);
  const left = dialog;
  dialog = undefined;
  left?.onDismiss();
}

function press(text: string) {
  const pressed = dialog?.buttons.find((button) => button.text === text);
  dialog = undefined;
  pressed?.onPress?.();
}

const pressed = jest.fn<void, [string]>();
const button = (text: string, style?: AlertButton['style']) => ({
  text,
  style,
  onPress: () => pressed(text),
});

test.each<[string, AlertButton[], string[]]>([
  [
    'the one that is there to cancel',
    [button('Máy ảnh'), button('Thư viện'), button('Đóng', 'cancel')],
    ['Đóng'],
  ],
  ['the one that does nothing', [button('Đồng ý'), { text: 'Huỷ' }], []],
  ['the only one', [button('OK')], ['OK']],
])("the phone's back button presses %s", async (_, buttons, expected) => {
  pressed.mockClear();
  const closed = systemAlert('Thông báo', '', buttons);
  expect(alert.mock.lastCall?.[3]?.cancelable).toBe(true);
  leaveAfter(1000);
  await closed;
  expect(pressed.mock.calls.flat()).toEqual(expected);
});

test('nothing leaves a question whose every answer changes something', async () => {
  const closed = systemAlert('Thông báo', '', [button('Nhận'), button('Từ chối')]);
  expect(alert.mock.lastCall?.[3]?.cancelable).toBe(false);
  press('Nhận');
  await closed;
});

test('an alert that a second tap has closed before anybody could read it is there again', async () => {
  const closed = systemAlert('Vui lòng nhập đầy đủ thông tin');
  leaveAfter(150);
  expect(alert).toHaveBeenCalledTimes(2);
  leaveAfter(1000);
  await closed;
  expect(alert).toHaveBeenCalledTimes(2);
});

test('an alert whose place another one took is there again after it, unless it holds no longer', async () => {
  const saved = systemAlert('Đã lưu');
  void systemAlert('Đang cập nhật gói dữ liệu ...', '', undefined, { until: Promise.resolve() });
  await null;
  const updated = systemAlert('Đã cập nhật xong!');
  expect(dialog?.title).toBe('Đã cập nhật xong!');
  press('OK');
  await updated;
  expect(dialog?.title).toBe('Đã lưu');
  press('OK');
  await saved;
  expect(dialog).toBeUndefined();
});

/** The phone forgets the alert, and the app hears only then that it was left. */
async function leaveUnheardFor(milliseconds: number) {
  void systemAlert('Đã lưu');
  dialog = undefined;
  wait(milliseconds);
  await leaveAndReturn();
}

test.each<[string, () => Promise<void>]>([
  ['comes while the app is away', () => leaveAndReturn(() => void systemAlert('Đã lưu'))],
  ['comes just as the app is left', () => leaveUnheardFor(200)],
  ['comes as the app is left, and is too busy to hear of it', () => leaveUnheardFor(3000)],
  [
    'Android takes away with the whole page',
    async () => {
      void systemAlert('Đã lưu');
      wait(5000);
      await leaveAndReturn(() => leaveAfter(1000));
    },
  ],
])('an alert that %s is there on return, and scanners go on after it', async (_, leave) => {
  const { result } = renderHook(useHasSystemAlert);
  await act(leave);
  expect(dialog?.title).toBe('Đã lưu');
  expect(result.current).toBe(true);
  await act(async () => press('OK'));
  expect(result.current).toBe(false);
});

test('an alert that stood there when the app was left is not shown anew', async () => {
  void systemAlert('Đã lưu');
  wait(5000);
  await leaveAndReturn();
  expect(alert).toHaveBeenCalledTimes(1);
  press('OK');
});

test('the app restarts only when it is in front', async () => {
  const restart = jest.fn();
  Object.assign(AppState, { currentState: 'background' });
  void readyToRestart().then(restart);
  await null;
  expect(restart).not.toHaveBeenCalled();
  await leaveAndReturn();
  expect(restart).toHaveBeenCalled();
});

test('an iPhone restarts with no alert open: its window would stay, and take every touch', async () => {
  jest.resetModules();
  jest.doMock('./os', () => ({ os: 'ios' }));
  const { Alert: iPhoneAlert } = jest.requireActual<{ Alert: typeof Alert }>('react-native');
  const shown = jest.spyOn(iPhoneAlert, 'alert').mockImplementation(() => {});
  const iPhone = jest.requireActual<typeof SystemAlert>('./systemAlert');
  const mayRestart = jest.fn();
  void iPhone.systemAlert('Đã cập nhật xong!');
  void iPhone.readyToRestart().then(mayRestart);
  await null;
  expect(mayRestart).not.toHaveBeenCalled();
  shown.mock.lastCall?.[2]?.[0]?.onPress?.();
  await null;
  expect(mayRestart).toHaveBeenCalled();
});
