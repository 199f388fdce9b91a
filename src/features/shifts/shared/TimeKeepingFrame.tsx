import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { TabView } from '@/components/tabs/TabView';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { GUIDE_TIMEKEEPING_APP } from '@/features/help/shared/guides/GUIDE_TIMEKEEPING_APP';
import { useAppSelector } from '@/store/hooks';

import { CurrentShift } from '../timeKeeping/CurrentShift';

interface Props {
  title: string;
  tabs: ComponentProps<typeof TabView>['tabs'];
}

/** Time-keeping, whichever service lists the shifts: the current shift above two lists. */
export function TimeKeepingFrame({ title, tabs }: Props) {
  const employeeId = useAppSelector((state) => state.user.employee_id);
  return (
    <ScreenFrame title={title} guide={GUIDE_TIMEKEEPING_APP}>
      <View style={styles.card}>
        <CurrentShift />
        <Text face="medium" color={Colors.white} maxFontSizeMultiplier={1.3} style={styles.badge}>
          ID : {employeeId}
        </Text>
      </View>
      <TabView tabs={tabs} />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 180,
    margin: 12,
    marginTop: 0,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.greyBorder,
    backgroundColor: Colors.white,
  },
  badge: {
    position: 'absolute',
    top: 12,
    left: -1,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderTopRightRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: Colors.blue,
  },
});
