import { StyleSheet, Switch, Text, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { Fonts, FontSizes } from '@/config/theme/Fonts';
import { os } from '@/platform/os';
import { useAppSelector } from '@/store/hooks';

import type { DrawerMenuEntry } from './drawerMenus';

interface Props {
  item: DrawerMenuEntry;
  onPress: () => void;
  /** What the row's switch shows. The row itself is pressed, not the switch. */
  isEnabled: boolean;
}

const NOTIFICATIONS = 2;

export function DrawerMenuItem({ item, onPress, isEnabled }: Props) {
  const count = useAppSelector((state) => state.notification.count);
  const unread = item.type === NOTIFICATIONS ? count : 0;

  if (!item.name || (item.showSwitch && os === 'ios')) return null;
  return (
    <Touchable
      {...(item.showSwitch && { accessibilityRole: 'switch', accessibilityState: { checked: isEnabled } })}
      label={unread > 0 ? `${item.name}, ${unread} chưa đọc` : item.name}
      onPress={onPress}
      style={styles.row}
    >
      <Icon materialIcon={item.icon} size={28} color={Colors.blue} />
      <Text style={styles.name}>{item.name}</Text>
      {unread > 0 ? (
        <View style={styles.badge}>
          <Text style={styles.count}>{unread}</Text>
        </View>
      ) : null}
      {item.showSwitch ? (
        <View aria-hidden>
          <Switch
            disabled
            value={isEnabled}
            trackColor={{ false: Colors.gray, true: Colors.primaryKeyColor }}
            thumbColor={isEnabled ? Colors.primaryKeyColor : Colors.gray}
          />
        </View>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 52, paddingHorizontal: 20, flexDirection: 'row', alignItems: 'center', gap: 16 },
  name: { flex: 1, fontFamily: Fonts.regular, fontSize: FontSizes.medium, color: Colors.charcoal_grey },
  badge: {
    minWidth: 24,
    height: 24,
    paddingHorizontal: 6,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.red_F13642,
  },
  count: { fontFamily: Fonts.medium, fontSize: FontSizes.micro, color: Colors.whiteColor },
});
