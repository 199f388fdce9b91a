import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { RouteContext } from '@/navigation/useRoute';
import type { GuideParams, GuideSection } from '@/components/frame/GuideData';
import { createAppStore } from '@/data/createAppStore';

import { GuideScreen } from './GuideScreen';

const section = (title: string, text: string): GuideSection => ({
  title,
  data: [{ name: 'Bước 1', images: [{ topContent: text, bottomContent: '', url: '' }] }],
});

const show = (params: GuideParams) =>
  render(
    <Provider store={createAppStore()}>
      <RouteContext value={{ route: { key: 'guide', routeName: 'GUIDE_SCREEN', params }, isOnTop: true }}>
        <GuideScreen />
      </RouteContext>
    </Provider>,
  );

const guide = {
  module_name: 'Chấm công',
  des_1: '',
  data: [section('Vào ca', 'Chạm BẮT ĐẦU'), section('Lịch sử', 'Chạm Lịch sử')],
};

it('begins with its first topic open, and keeps what is opened', () => {
  show({ data: guide });
  expect(screen.getByText('Chạm BẮT ĐẦU')).toBeOnTheScreen();
  expect(screen.queryByText('Chạm Lịch sử')).toBeNull();

  fireEvent.press(screen.getByText('Lịch sử'));
  expect(screen.getByText('Chạm BẮT ĐẦU')).toBeOnTheScreen();
  expect(screen.getByText('Chạm Lịch sử')).toBeOnTheScreen();
});

it("turns the opener's camera on again, however it is left", () => {
  const showCamera = jest.fn();
  const { unmount } = show({ data: guide, showCamera });
  expect(showCamera).not.toHaveBeenCalled();
  unmount();
  expect(showCamera.mock.calls).toEqual([[true]]);
});
