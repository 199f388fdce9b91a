import { act, renderHook } from '@testing-library/react-native';
import { Alert, AppState } from 'react-native';

import { createAppStore } from '@/data/createAppStore';
import { findUpdate, restartApp } from '@/platform/updates';
import { actions } from '@/store/actions';

import { useUpdates } from './useUpdates';

jest.mock('@/platform/updates');

const steps: string[] = [];
const step = (name: string) => async () => void steps.push(name);

beforeEach(() => {
  steps.length = 0;
  jest.mocked(findUpdate).mockResolvedValue({ description: 'Sửa lỗi', install: step('install') });
  jest.mocked(restartApp).mockImplementation(step('restart'));
});

/** The app with its store, and what the phone asks. */
function start() {
  const alert = jest.spyOn(Alert, 'alert').mockReset();
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  const store = createAppStore();
  store.dispatch(actions.navMain());
  renderHook(() => useUpdates({ getState: store.getState, flush: () => steps.push('save') }));
  return {
    ...store,
    alert,
    comeBack: () => act(async () => listen.mock.calls.forEach(([, listener]) => listener('active'))),
    press: (name: string) =>
      act(async () => alert.mock.lastCall?.[2]?.find(({ text }) => text === name)?.onPress?.()),
  };
}

test('a new package is offered once at a time, and nothing is lost when the app restarts with it', async () => {
  const { alert, comeBack, press } = start();
  await comeBack();
  await comeBack();
  expect(alert.mock.calls.map(([title, message]) => [title, message])).toEqual([
    ['Đã có sẵn bản cập nhật mới', 'Bạn muốn cài đặt ngay bây giờ ?\nSửa lỗi'],
  ]);
  await press('Cài đặt ngay');
  expect(steps).toEqual(['install', 'save', 'restart']);
});

test('a restart asks first while somebody works in the app', async () => {
  const { dispatch, comeBack, press } = start();
  await comeBack();
  dispatch(actions.navTabPlaceScreen());
  await press('Cài đặt ngay');
  expect(steps).toEqual(['install']);
  await press('Khởi động lại');
  expect(steps).toEqual(['install', 'save', 'restart']);
});
