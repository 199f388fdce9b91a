import { StyleSheet, View } from 'react-native';

import { IconTextLabel } from './IconTextLabel';
import { hoursText } from './shiftTexts';

interface Props {
  shift?: { name?: string | null; start_time?: string | null; end_time?: string | null } | null;
}

/** A shift's hours and its name, beside each other where there is room. */
export const ShiftTime = ({ shift }: Props) =>
  shift ? (
    <View style={styles.row}>
      <IconTextLabel icon="progress-clock">{hoursText(shift.start_time, shift.end_time)}</IconTextLabel>
      <IconTextLabel icon="table-plus">{shift.name}</IconTextLabel>
    </View>
  ) : null;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4 },
});
