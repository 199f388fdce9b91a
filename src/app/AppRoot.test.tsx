import 'react-native-gesture-handler/jestSetup';

import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { reportFault } from '@/data/reportFault';
import { storage } from '@/platform/storage';

import { leaveAndReturn } from '../../jest/phone';
import { AppRoot } from './AppRoot';

test('an app that is drawn anew goes on where it was', async () => {
  render(<AppRoot />);
  fireEvent.press(await screen.findByText(/Đăng Ký/));
  await screen.findByText('NHẬP LẠI MẬT KHẨU');

  screen.unmount();
  render(<AppRoot />);
  expect(await screen.findByText('NHẬP LẠI MẬT KHẨU')).toBeOnTheScreen();
});

/** What reaches the log service. */
function hearLog() {
  const service = jest.fn(async (..._call: Parameters<typeof fetch>) => new Response('{}'));
  global.fetch = service;
  return service;
}

test('an error in a tap or a timer is reported once, and ends nothing', async () => {
  const tellPhone = jest.fn();
  ErrorUtils.setGlobalHandler(tellPhone);
  const service = hearLog();
  const fault = new Error('Thiếu dữ liệu');
  render(<AppRoot />);
  await screen.findByText('NHẬP LẠI MẬT KHẨU');
  ErrorUtils.getGlobalHandler()(fault, true);
  expect(tellPhone).toHaveBeenLastCalledWith(fault, true);
  jest.replaceProperty(globalThis as unknown as { __DEV__: boolean }, '__DEV__', false);
  ErrorUtils.getGlobalHandler()(fault, true);
  expect(tellPhone).toHaveBeenLastCalledWith(fault, false);
  jest.restoreAllMocks();
  await waitFor(() => expect(service).toHaveBeenCalledTimes(1));
  expect(service.mock.calls[0]![1]?.body).toContain('Thiếu dữ liệu');
});

test('so is one that reads like a failure of the network', async () => {
  const service = hearLog();
  jest.spyOn(console, 'error').mockImplementation();
  reportFault(new TypeError('Thiếu danh sách'));
  await waitFor(() => expect(service).toHaveBeenCalledTimes(1));
  expect(service.mock.calls[0]![1]?.body).toContain('Thiếu danh sách');
});

test('an iPhone that a push wakes before its first unlock starts the app when it is opened', async () => {
  const canBeRead = jest.spyOn(storage, 'canBeRead').mockReturnValue(false);
  render(<AppRoot />);
  expect(screen.toJSON()).toBeNull();
  canBeRead.mockReturnValue(true);
  await leaveAndReturn();
  await screen.findByText('NHẬP LẠI MẬT KHẨU');
});
