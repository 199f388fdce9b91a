import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { Alert } from 'react-native';

import { createAppStore } from '@/data/createAppStore';
import { useBackPress } from '@/navigation/useBackPress';
import { RouteContext } from '@/navigation/useRoute';
import { findUpdate, restartApp } from '@/platform/updates';
import { actions } from '@/store/actions';
import { screensOf } from '@/store/nav/router';

import { leaveAndReturn } from '../../jest/phone';
import { useUpdates } from './useUpdates';

jest.mock('@/platform/updates');

const clock = jest.spyOn(Date, 'now').mockReturnValue(0);
const wait = (minutes: number) => void clock.mockReturnValue(Date.now() + minutes * 60_000);
const steps: string[] = [];
const step = (name: string) => async () => void steps.push(name);

beforeEach(() => {
  steps.length = 0;
  jest.mocked(findUpdate).mockResolvedValue({ description: 'Sửa lỗi', install: step('install') });
  jest.mocked(restartApp).mockImplementation(async (save) => {
    save();
    steps.push('restart');
  });
});

/** The app with its store, and what the phone asks. */
function start() {
  const alert = jest.spyOn(Alert, 'alert').mockReset();
  const store = createAppStore();
  store.dispatch(actions.navMain());
  renderHook(() => useUpdates({ getState: store.getState, flush: () => steps.push('save') }));
  return {
    ...store,
    alert,
    comeBack: (minutes = 10) => {
      wait(1);
      return leaveAndReturn(() => wait(minutes));
    },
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

test('who only took a photo is not asked again', async () => {
  const { comeBack, press } = start();
  await comeBack();
  await press('Bỏ qua');
  jest.mocked(findUpdate).mockClear();
  await comeBack(0.5);
  expect(findUpdate).not.toHaveBeenCalled();
  await comeBack();
  expect(findUpdate).toHaveBeenCalled();
});

type Started = ReturnType<typeof start>;

const openSheetOverHome = ({ getState }: Started) => {
  const [route] = screensOf(getState().nav);
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(RouteContext, { value: { route: route!, isOnTop: true } }, children);
  renderHook(() => useBackPress(() => {}, 'layer'), { wrapper });
};

test.each([
  ['a screen', ({ dispatch }: Started) => void dispatch(actions.navTabPlaceScreen())],
  ['a sheet over home', openSheetOverHome],
])('a restart asks first while somebody works in %s', async (_, work) => {
  const app = start();
  const { comeBack, press } = app;
  await comeBack();
  work(app);
  await press('Cài đặt ngay');
  expect(steps).toEqual(['install']);
  await press('Khởi động lại');
  expect(steps).toEqual(['install', 'save', 'restart']);
});
