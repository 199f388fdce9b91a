import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { RouteContext } from '@/navigation/useRoute';
import { systemAlert } from '@/platform/systemAlert';
import { createAppStore } from '@/data/createAppStore';

import { withBackend } from '../../../../jest/withBackend';
import { FaqAnswerScreen } from './FaqAnswerScreen';

jest.mock('@/platform/systemAlert');
/** The player is native code. */
jest.mock('@/platform/Video', () => ({}));

const context = withBackend('pharmacist');

function show() {
  const store = createAppStore();
  const item = { name: 'Quên vào ca', detail: '<p>Gửi yêu cầu.</p>', code: 'SHIFT' };
  const route = { key: 'answer', routeName: 'FAQ_DETAIL_SCREEN', params: { item } } as const;
  render(
    <Provider store={store}>
      <RouteContext value={{ route, isOnTop: true }}>
        <FaqAnswerScreen />
      </RouteContext>
    </Provider>,
  );
  return store;
}

it('sends a receipt at every touch, and says when it was taken', async () => {
  show();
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

it('never says so when it was not', async () => {
  jest.mocked(systemAlert).mockClear();
  context.backend.fail('markAsReadFaqMutation', 'errors');
  const store = show();
  fireEvent.press(screen.getByText('Đã đọc'));
  await waitFor(() => expect(store.getState().app.error?.message).toMatch(/bận/));
  expect(systemAlert).not.toHaveBeenCalled();
});
