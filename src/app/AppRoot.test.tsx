import 'react-native-gesture-handler/jestSetup';

import { fireEvent, render, screen } from '@testing-library/react-native';

import { AppRoot } from './AppRoot';

test('an app that is drawn anew goes on where it was', async () => {
  render(<AppRoot />);
  fireEvent.press(await screen.findByText(/Đăng Ký/));
  await screen.findByText('NHẬP LẠI MẬT KHẨU');

  screen.unmount();
  render(<AppRoot />);
  expect(await screen.findByText('NHẬP LẠI MẬT KHẨU')).toBeOnTheScreen();
});
