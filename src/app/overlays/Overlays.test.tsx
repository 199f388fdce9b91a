import { fireEvent, render, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { createAppStore } from '@/data/createAppStore';
import { sessionDialog } from '@/data/sessionDialog';
import { onHardwareBack } from '@/platform/hardwareBack';
import { actions } from '@/store/actions';
import type { AlertButton } from '@/store/app/AlertPayload';

import { inStore } from '../../../jest/inStore';
import { pressBack } from '../../../jest/phone';
import { Overlays } from './Overlays';

jest.mock('@/platform/storage');

const pressed = jest.fn();
beforeEach(() => pressed.mockReset());

function show(...steps: Parameters<ReturnType<typeof createAppStore>['dispatch']>[0][]) {
  const store = createAppStore();
  steps.forEach(store.dispatch);
  render(<Overlays />, inStore(store));
  return store;
}

test('a notice is given once, also when Android draws the app anew', () => {
  const alert = jest.spyOn(Alert, 'alert').mockClear();
  const store = show(actions.appSetProps({ toast: { message: 'Đã lưu', color: 'green' } }));
  screen.unmount();
  render(<Overlays />, inStore(store));
  expect(alert).toHaveBeenCalledTimes(1);
});

test('a dialog waits for the overlay', () => {
  show(actions.appSetProps({ error: { message: 'Hết hàng' } }));
  expect(screen.queryByText('Hết hàng')).toBeNull();
});

test.each([
  ['a dialog', { error: {} }],
  ['an alert about the position', { locationError: { buttons: [] } }],
])('%s without words and buttons of its own says something all the same, and closes', (_, alert) => {
  const store = show(actions.appSetProps({ showLoading: true, ...alert }));
  screen.getByText('Thông báo');
  screen.getByText('App đang có lỗi, bạn vui lòng thử lại lần sau');
  fireEvent.press(screen.getByText('Đồng ý'));
  expect(store.getState().app).toMatchObject({ showLoading: false, error: null, locationError: null });
});

test('a button with a status signs out, and does nothing else', () => {
  const onPress = jest.fn();
  const store = show(
    actions.saveUser({ access_token: 'mine' }),
    actions.appSetProps({
      showLoading: true,
      error: { buttons: [{ text: 'Đăng nhập', status: 401, onPress }] },
    }),
  );
  fireEvent.press(screen.getByText('Đăng nhập'));
  expect(store.getState().user.token).toBeUndefined();
  expect(onPress).not.toHaveBeenCalled();
});

test('an alert about the position shows where the phone is', () => {
  show(
    actions.appSetProps({
      showLoading: true,
      locationError: { message: 'Sai cửa hàng', payload: { latitude: 10.5, longitude: 106.7 } },
    }),
  );
  screen.getByText('10.5');
  screen.getByText('106.7');
});

const alert = (buttons: AlertButton[]) => actions.appSetProps({ showLoading: true, error: { buttons } });

test.each([
  ['under the loading overlay does nothing', actions.beginBusy({ id: 1 }), []],
  ['closes a message', alert([{ text: 'Đóng', onPress: () => pressed('Đóng') }]), ['Đóng']],
  [
    'answers a question with the answer that changes nothing',
    alert([
      { text: 'Xoá', onPress: () => pressed('Xoá') },
      { text: 'Huỷ', onPress: () => pressed('Huỷ'), isBack: true },
    ]),
    ['Huỷ'],
  ],
  ['leaves the dialog of an ended session', actions.appSetProps(sessionDialog(401)), []],
])("the phone's back button %s", async (_, raise, expected) => {
  const store = show(actions.userresetStateByKey({ token: 'mine' }), raise);
  // A screen that opens under the overlay listens later, and hears of nothing all the same.
  const stopListening = onHardwareBack(() => pressed('screen'));
  await pressBack();
  stopListening();
  expect(pressed.mock.calls.flat()).toEqual(expected);
  expect(store.getState().user.token).toBe('mine');
});
