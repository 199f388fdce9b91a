import { render, screen } from '@testing-library/react-native';
import { ScreenStackItem } from 'react-native-screens';

import { Layer } from '@/components/layers/Layer';
import { LayerHost } from '@/components/layers/LayerHost';

import { ScreenLayers } from './ScreenLayers';

const routes = [
  { key: 'home', routeName: 'Home' },
  { key: 'shifts', routeName: 'WorkingShiftTab' },
];

const show = (hasQuestion: boolean) => (
  <ScreenLayers
    routes={routes}
    onDismissed={() => {}}
    renderScreen={({ key }) => (
      <LayerHost>
        <Layer visible={hasQuestion && key === 'shifts'} onClose={() => {}} />
      </LayerHost>
    )}
  />
);

test('no swipe closes a screen below an open question', () => {
  const canBeSwiped = () =>
    screen.UNSAFE_getAllByType(ScreenStackItem).map(({ props }) => props.gestureEnabled as boolean);

  render(show(false));
  expect(canBeSwiped()).toEqual([false, true]);
  screen.rerender(show(true));
  expect(canBeSwiped()).toEqual([false, false]);
  screen.rerender(show(false));
  expect(canBeSwiped()).toEqual([false, true]);
});

test('only a swipe from the edge leads back, none that drags a slider', () => {
  render(show(false));
  const swipes = screen.UNSAFE_getAllByType(ScreenStackItem).map(({ props }) => props.fullScreenSwipeEnabled);
  expect(swipes).toEqual([false, false]);
});
