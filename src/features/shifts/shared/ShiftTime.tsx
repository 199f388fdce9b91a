/*
 * Shows a shift's hours and name, or nothing at all without a shift, so callers may pass null
 * unchecked.
 */
import { StyleSheet, View } from 'react-native';

import { IconText } from '@/components/details/IconText';

import { hoursText } from './shiftTexts';

interface Props {
  shift?: { name?: string | null; start_time?: string | null; end_time?: string | null } | null;
}

/** A shift's hours and its name, beside each other where there is room. */
export const ShiftTime = ({ shift }: Props) =>
  shift ? (
    <View style={styles.row}>
      <IconText icon="progress-clock" text={hoursText(shift.start_time, shift.end_time)} />
      <IconText icon="table-plus" text={shift.name} numberOfLines={2} />
    </View>
  ) : null;

/**
 * Where both don't fit on one line, the name wraps below the hours, 4 apart instead of 16.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4 },
});
