import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Touchable } from '@/components/Touchable';
import { createAppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';

import { inStore } from '../../../jest/inStore';
import { withFinger } from '../../../jest/withFinger';
import { SideDrawer } from './SideDrawer';

const MockText = Text;

let mockTellClosed: () => void;

/** The drawer is moved by native code, and closed by a tap beside it that is the library's own. */
jest.mock('react-native-drawer-layout', () => ({
  Drawer: ({ onClose }: { onClose: () => void }) => {
    mockTellClosed = onClose;
    return <MockText onPress={onClose}>Đóng trình đơn</MockText>;
  },
}));

const finger = withFinger();

function openDrawer() {
  const openTile = jest.fn();
  const store = createAppStore();
  store.dispatch(actions.navMain());
  store.dispatch({ type: 'Navigation/NAVIGATE', routeName: 'DrawerOpen' } as never);
  render(
    <>
      <Touchable label="Chấm công" onPress={openTile} />
      <SideDrawer />
    </>,
    inStore(store),
  );
  return { openTile, store };
}

test('the second of two taps beside the open drawer opens nothing of home', () => {
  const { openTile } = openDrawer();
  fireEvent.press(screen.getByText('Đóng trình đơn'));
  finger.wait(150);
  finger.tap(screen.getByLabelText('Chấm công'));
  expect(openTile).not.toHaveBeenCalled();
  finger.wait(300);
  finger.tap(screen.getByLabelText('Chấm công'));
  expect(openTile).toHaveBeenCalled();
});

test('a tap counts that comes when a busy phone tells of the drawer that its menu has closed', () => {
  const { openTile, store } = openDrawer();
  act(() => void store.dispatch({ type: 'Navigation/NAVIGATE', routeName: 'DrawerClose' } as never));
  act(() => mockTellClosed());
  finger.wait(100);
  finger.tap(screen.getByLabelText('Chấm công'));
  expect(openTile).toHaveBeenCalled();
});
