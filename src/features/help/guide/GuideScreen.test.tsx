/*
 * Checks how the guide screen opens its topics and what it does when it closes. Both tests go
 * through the route name with a guide of two topics, so the route table and the parameters are
 * exercised along with the screen.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import type { GuideParams, GuideSection } from '@/components/frame/GuideData';

import { openScreen } from '../../../../jest/openScreen';

/**
 * Makes a topic of one step with one text, so finding that text on the screen shows whether the
 * topic is open.
 */
const section = (title: string, text: string): GuideSection => ({
  title,
  data: [{ name: 'Bước 1', images: [{ topContent: text, bottomContent: '', url: '' }] }],
});

const show = (params: GuideParams) => openScreen('GUIDE_SCREEN', params);

const guide = {
  module_name: 'Chấm công',
  des_1: '',
  data: [section('Vào ca', 'Chạm BẮT ĐẦU'), section('Lịch sử', 'Chạm Lịch sử')],
};

it('begins with its first topic open, and keeps what is opened', async () => {
  await show({ data: guide });
  expect(screen.getByText('Chạm BẮT ĐẦU')).toBeOnTheScreen();
  expect(screen.queryByText('Chạm Lịch sử')).toBeNull();

  fireEvent.press(screen.getByText('Lịch sử'));
  // The first text must still be there: opening a second topic does not close the first.
  expect(screen.getByText('Chạm BẮT ĐẦU')).toBeOnTheScreen();
  expect(screen.getByText('Chạm Lịch sử')).toBeOnTheScreen();
});

it("turns the opener's camera on again, however it is left", async () => {
  const showCamera = jest.fn();
  await show({ data: guide, showCamera });
  expect(showCamera).not.toHaveBeenCalled();
  screen.unmount();
  // Comparing the whole call list proves both that there was exactly one call and that its
  // argument was true.
  expect(showCamera.mock.calls).toEqual([[true]]);
});
