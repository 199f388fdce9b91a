import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { RouteContext } from '@/navigation/useRoute';

import type { GuideData } from './GuideData';
import { ScreenFrame } from './ScreenFrame';

const guide: GuideData = { module_name: 'Hàng cận date', des_1: '', data: [] };

function show(frame: React.ReactElement) {
  const dispatch = jest.fn();
  const store = { ...createStore(() => ({})), dispatch };
  render(
    <Provider store={store}>
      <RouteContext value={{ route: { key: 'history-1', routeName: 'Home' }, isOnTop: true }}>
        {frame}
      </RouteContext>
    </Provider>,
  );
  return dispatch;
}

it('opens the guide of the screen, and closes the screen', () => {
  const dispatch = show(<ScreenFrame title="Lịch sử cận date" guide={guide} />);

  expect(screen.getByRole('header')).toHaveTextContent('Lịch sử cận date');
  fireEvent.press(screen.getByLabelText('Hướng dẫn'));
  expect(dispatch).toHaveBeenLastCalledWith(
    expect.objectContaining({
      payload: expect.objectContaining({ screenName: 'GUIDE_SCREEN', data: guide }),
    }),
  );

  fireEvent.press(screen.getByLabelText('Đóng'));
  expect(dispatch).toHaveBeenLastCalledWith({ type: 'Navigation/BACK', key: 'history-1' });
});

it('leaves the way out to a right view of the screen', () => {
  show(<ScreenFrame title="Lịch sử" guide={guide} rightView={<></>} />);
  expect(screen.queryByRole('button')).toBeNull();
});
