/*
 * Lays out the time-keeping screen: a bordered card with the current shift and the employee's tag,
 * and tabs below it. The tabs come from the caller, so the frame knows nothing of the lists in
 * them.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { EmployeeTag } from '@/components/details/EmployeeTag';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { TabView } from '@/components/tabs/TabView';
import { Colors } from '@/config/theme/Colors';
import { GUIDE_TIMEKEEPING_APP } from '@/features/help/shared/guides/GUIDE_TIMEKEEPING_APP';

import { CurrentShift } from '../timeKeeping/CurrentShift';

interface Props {
  title: string;
  /**
   * Typed by TabView itself, to which they are passed unchanged.
   */
  tabs: ComponentProps<typeof TabView>['tabs'];
}

/** Time-keeping, whichever service lists the shifts: the current shift above two lists. */
export function TimeKeepingFrame({ title, tabs }: Props) {
  return (
    <ScreenFrame title={title} guide={GUIDE_TIMEKEEPING_APP}>
      <View style={styles.card}>
        <CurrentShift />
        <EmployeeTag />
      </View>
      <TabView tabs={tabs} />
    </ScreenFrame>
  );
}

/**
 * The height is a minimum, so the card can grow with its content but doesn't shrink below 180.
 */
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
});
