import { Alert, type AlertButton } from 'react-native';

import { systemAlert } from './systemAlert';

const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const clock = jest.spyOn(Date, 'now').mockReturnValue(0);
beforeEach(() => alert.mockClear());

/** What Android tells after a press of the back button, and after a tap beside the alert. */
function leaveAfter(milliseconds: number) {
  clock.mockReturnValue(Date.now() + milliseconds);
  alert.mock.lastCall?.[3]?.onDismiss?.();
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

test('nothing leaves a question whose every answer changes something', () => {
  void systemAlert('Thông báo', '', [button('Nhận'), button('Từ chối')]);
  expect(alert.mock.lastCall?.[3]?.cancelable).toBe(false);
});

test('an alert that a second tap has closed before anybody could read it is there again', async () => {
  const closed = systemAlert('Vui lòng nhập đầy đủ thông tin');
  leaveAfter(150);
  expect(alert).toHaveBeenCalledTimes(2);
  leaveAfter(1000);
  await closed;
  expect(alert).toHaveBeenCalledTimes(2);
});

test('an alert whose place another one takes stays away', async () => {
  const first = systemAlert('Đang cập nhật gói dữ liệu ...');
  const leaveFirst = alert.mock.lastCall?.[3]?.onDismiss;
  void systemAlert('Đã cập nhật xong!');
  leaveFirst?.();
  await first;
  expect(alert).toHaveBeenCalledTimes(2);
});
