import { render, screen } from '@testing-library/react-native';
import { StatusBar } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { RouteContext } from '@/navigation/useRoute';

import { Bar } from './Bar';

test('clock and battery are dark on a white bar, until another screen lies above it', () => {
  const home = (isOnTop: boolean) => (
    <RouteContext value={{ route: { key: 'home', routeName: 'Home' }, isOnTop }}>
      <Bar backgroundColor={Colors.white}>{null}</Bar>
    </RouteContext>
  );
  const styles = () => screen.UNSAFE_queryAllByType(StatusBar).map(({ props }) => props.barStyle);
  render(home(true));
  expect(styles()).toEqual(['dark-content']);
  screen.rerender(home(false));
  expect(styles()).toEqual([]);
});
