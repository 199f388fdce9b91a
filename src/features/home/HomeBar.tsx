import { IconButton } from '@/components/buttons/IconButton';
import { HeaderBar } from '@/components/frame/HeaderBar';
import { Colors } from '@/config/theme/Colors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { HomeNotifyIcon } from './HomeNotifyIcon';

/** The way to the side drawer, and the bell. */
export function HomeBar({ onPressNotify }: { onPressNotify: () => void }) {
  const count = useAppSelector((state) => state.notification.count);
  const dispatch = useAppDispatch();
  return (
    <HeaderBar
      backgroundColor={Colors.white}
      leftButton={
        <IconButton
          materialIcon="menu"
          size={30}
          color={Colors.charcoal_grey}
          onPress={() => dispatch({ type: 'Navigation/NAVIGATE', routeName: 'DrawerOpen' })}
        />
      }
      rightView={<HomeNotifyIcon count={count} onPress={onPressNotify} />}
    />
  );
}
