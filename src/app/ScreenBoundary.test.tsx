import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { createAppStore } from '@/data/createAppStore';

import { ScreenBoundary } from './ScreenBoundary';
import { RouteContext } from '@/navigation/useRoute';

test('a screen that breaks says so, and can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  let isBroken = true;
  function Fragile() {
    if (isBroken) throw new Error('Thiếu dữ liệu');
    return <Text>Ca làm việc</Text>;
  }
  render(
    <Provider store={createAppStore()}>
      <RouteContext value={{ route: { key: 'a', routeName: 'HistoryDetail' }, isOnTop: true }}>
        <ScreenBoundary>
          <Fragile />
        </ScreenBoundary>
      </RouteContext>
    </Provider>,
  );
  await screen.findByText('App đang có lỗi, bạn vui lòng thử lại lần sau');

  isBroken = false;
  fireEvent.press(screen.getByText('Thử lại'));
  screen.getByText('Ca làm việc');
});
