import { act, renderHook } from '@testing-library/react-native';
import { Alert, AppState } from 'react-native';

import { findUpdate, restartApp } from '@/platform/updates';

import { useUpdates } from './useUpdates';

jest.mock('@/platform/updates');

test('a new package is offered once at a time, and nothing is lost when the app restarts with it', async () => {
  const steps: string[] = [];
  const step = (name: string) => async () => void steps.push(name);
  jest.mocked(findUpdate).mockResolvedValue({ description: 'Sửa lỗi', install: step('install') });
  jest.mocked(restartApp).mockImplementation(step('restart'));
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const listen = jest.spyOn(AppState, 'addEventListener');
  const comeBack = () => act(async () => listen.mock.calls.forEach(([, listener]) => listener('active')));

  renderHook(() => useUpdates(() => steps.push('save')));
  await comeBack();
  await comeBack();
  expect(alert.mock.calls.map(([title, message]) => [title, message])).toEqual([
    ['Đã có sẵn bản cập nhật mới', 'Bạn muốn cài đặt ngay bây giờ ?\nSửa lỗi'],
  ]);

  const accept = alert.mock.lastCall?.[2]?.find(({ text }) => text === 'Cài đặt ngay');
  await act(async () => accept?.onPress?.());
  expect(steps).toEqual(['install', 'save', 'restart']);
});
