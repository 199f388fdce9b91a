import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { systemAlert } from '@/platform/systemAlert';

import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

jest.mock('@/platform/systemAlert');

const context = withBackend('pharmacist');

const show = () =>
  openScreen('FAQ_DETAIL_SCREEN', {
    item: { name: 'Quên vào ca', detail: '<p>Gửi yêu cầu.</p>', code: 'SHIFT' },
  });

it('sends a receipt at every touch, and says when it was taken', async () => {
  context.backend.fail('markAsReadFaqMutation', 'nothing', 1);
  await show();
  for (const count of [1, 2]) {
    fireEvent.press(screen.getByText('Đã đọc'));
    await waitFor(() => expect(systemAlert).toHaveBeenCalledTimes(count));
  }
  expect(jest.mocked(systemAlert).mock.lastCall?.slice(0, 2)).toEqual(['Thông báo', 'Đã ghi nhận']);
  const variables = { faq_code: 'SHIFT', content: '<p>Gửi yêu cầu.</p>', title: 'Quên vào ca' };
  expect(context.backend.calls('markAsReadFaqMutation').map((call) => call.variables)).toEqual([
    variables,
    variables,
  ]);
});

it.each([
  ['errors', /bận/],
  ['html', /^Xảy ra lỗi/],
] as const)('never says so when it was not: %s', async (failure, reason) => {
  jest.mocked(systemAlert).mockClear();
  context.backend.fail('markAsReadFaqMutation', failure);
  const { store } = await show();
  fireEvent.press(screen.getByText('Đã đọc'));
  await waitFor(() => expect(store.getState().app.error?.message).toMatch(reason));
  expect(systemAlert).not.toHaveBeenCalled();
});
