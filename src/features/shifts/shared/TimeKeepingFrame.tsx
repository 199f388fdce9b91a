import { Fragment, useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { EmployeeTag } from '@/components/details/EmployeeTag';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { TabView } from '@/components/tabs/TabView';
import { Colors } from '@/config/theme/Colors';
import { GUIDE_TIMEKEEPING_APP } from '@/features/help/shared/guides/GUIDE_TIMEKEEPING_APP';

import { CurrentShift } from '../timeKeeping/CurrentShift';

interface Props {
  title: string;
  tabs: ComponentProps<typeof TabView>['tabs'];
}

/** Time-keeping, whichever service lists the shifts: the current shift above two lists. */
export function TimeKeepingFrame({ title, tabs }: Props) {
  const [recorded, setRecorded] = useState(0);
  return (
    <ScreenFrame title={title} guide={GUIDE_TIMEKEEPING_APP}>
      <View style={styles.card}>
        <CurrentShift onRecorded={() => setRecorded((count) => count + 1)} />
        <EmployeeTag />
      </View>
      <TabView
        tabs={tabs.map(({ title, content }) => ({
          title,
          // Both lists start again when a shift was started or ended.
          content: <Fragment key={recorded}>{content}</Fragment>,
        }))}
      />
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
});
