import { StyleSheet, View } from 'react-native';

import type { ShiftRow$data } from '@/__generated__/ShiftRow.graphql';
import { IconText } from '@/components/details/IconText';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { convertStatusToColor } from '@/config/shiftStatus';
import { Colors } from '@/config/theme/Colors';

import { hoursText } from '../shared/shiftTexts';

type ListedShift = Omit<ShiftRow$data, ' $fragmentType'>;

/** Beside each other: which shift and when, and where and what became of it. */
export const ShiftCells = ({ shift }: { shift: ListedShift }) => (
  <>
    <Icon icon="business-man" color={Colors.primaryKeyColor} />
    <View style={styles.when}>
      <Text face="medium">{shift.storeWorkingShift?.name}</Text>
      <Text color={Colors.warm_grey}>
        {hoursText(shift.storeWorkingShift?.start_time, shift.storeWorkingShift?.end_time)}
      </Text>
    </View>
    <View style={styles.where}>
      <IconText icon="place" text={shift.store?.code} color={Colors.primaryKeyColor} />
      <Text face="bold" color={convertStatusToColor(shift.db_status)} style={styles.status}>
        {shift.status}
      </Text>
    </View>
  </>
);

const styles = StyleSheet.create({
  // Where both have no room beside each other, the place goes below.
  when: { flexGrow: 1, flexBasis: 100, gap: 2 },
  where: { maxWidth: '40%', marginLeft: 'auto', alignItems: 'flex-end', gap: 2 },
  status: { textAlign: 'right' },
});
