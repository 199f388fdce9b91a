import { fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, type ReactNode } from 'react';
import { Text } from 'react-native';

import { createAppStore } from '@/data/createAppStore';
import { RouteContext } from '@/navigation/useRoute';

import { inStore } from '../../jest/inStore';
import { ScreenBoundary } from './ScreenBoundary';

const store = createAppStore();

beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

const screens = (routeKey: string, children: ReactNode) => (
  <RouteContext value={{ route: { key: routeKey, routeName: 'HistoryDetail' }, isOnTop: true }}>
    <ScreenBoundary routeKey={routeKey}>{children}</ScreenBoundary>
  </RouteContext>
);

test('a screen that breaks says so, and can be tried again', async () => {
  let isBroken = true;
  function Fragile() {
    if (isBroken) throw new Error('Thiếu dữ liệu');
    return <Text>Ca làm việc</Text>;
  }
  render(screens('a', <Fragile />), inStore(store));
  await screen.findByText('App đang có lỗi, bạn vui lòng thử lại lần sau');

  isBroken = false;
  fireEvent.press(screen.getByText('Thử lại'));
  screen.getByText('Ca làm việc');
});

test('a screen that breaks while it closes takes no other one along', async () => {
  function Detail() {
    useEffect(
      () => () => {
        throw new Error('Đóng không được');
      },
      [],
    );
    return <Text>Chi tiết</Text>;
  }
  const list = <Text>Danh sách</Text>;
  const { rerender } = render(screens('detail', [list, <Detail key="detail" />]), inStore(store));
  rerender(screens('list', [list]));
  await screen.findByText('App đang có lỗi, bạn vui lòng thử lại lần sau');

  rerender(screens('home', [list]));
  screen.getByText('Danh sách');
});

test('an overlay that breaks goes away, and is back on the next screen', () => {
  let isBroken = true;
  function Fragile() {
    if (isBroken) throw new Error('Thiếu dữ liệu');
    return <Text>Thông báo mới</Text>;
  }
  const app = (routeKey: string) => (
    <>
      <Text>Ca làm việc</Text>
      <ScreenBoundary isOverlay routeKey={routeKey}>
        <Fragile />
      </ScreenBoundary>
    </>
  );
  const { rerender } = render(app('a'));
  screen.getByText('Ca làm việc');
  isBroken = false;
  rerender(app('b'));
  screen.getByText('Thông báo mới');
});
