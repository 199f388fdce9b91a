import { StyleSheet, View } from 'react-native';

import { ElevatedButton } from '@/components/buttons/ElevatedButton';
import { IconText } from '@/components/details/IconText';
import { PulseRipple } from '@/components/media/PulseRipple';
import { SpokenText } from '@/components/SpokenText';
import { StoreBadge } from '@/components/stores/StoreBadge';
import { storePlace } from '@/components/stores/StoreListItem';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { useToday } from '@/platform/useToday';

import type { CurrentShiftRecord } from '../shared/shiftNews';
import { ShiftTime } from '../shared/ShiftTime';
import { isInShift } from './recordShiftEvent';

interface Props {
  shift: CurrentShiftRecord;
  /** Told whether the shift is to be started. */
  onPressButton: (isStart: boolean) => void;
}

export function CurrentShiftCard({ shift, onPressButton }: Props) {
  const isIn = isInShift(shift);
  const today = useToday();
  // Who forgot to end an earlier shift has to see that it isn't today's.
  const isToday = dateText(shift.checked_in_at, 'YYYY-MM-DD') === today;
  const since = isToday ? '' : ` từ ${dateText(shift.checked_in_at, 'HH:mm, DD-MM-YYYY')}`;
  return (
    <View style={styles.card}>
      <View style={styles.state}>
        <PulseRipple size={8} color={Colors.red} />
        {isIn ? (
          <SpokenText role="status" color={Colors.red} maxFontSizeMultiplier={1.3}>
            {`Đang trong ca${since}`}
          </SpokenText>
        ) : (
          <Text color={Colors.dark} maxFontSizeMultiplier={1.3}>
            {dateText(today, 'DD-MM-YYYY')}
          </Text>
        )}
      </View>
      <View style={styles.row}>
        <View style={styles.facts}>
          <ShiftTime shift={shift.storeWorkingShift} />
          <IconText
            materialIcon="map-marker"
            text={shift.store && storePlace(shift.store)}
            numberOfLines={2}
          />
        </View>
        <StoreBadge size={56} />
      </View>
      <ElevatedButton
        text={isIn ? 'KẾT THÚC' : 'BẮT ĐẦU'}
        color={isIn ? Colors.red : Colors.blue}
        style={styles.button}
        onPress={() => onPressButton(!isIn)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, padding: 12, gap: 8 },
  state: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  facts: { flex: 1, gap: 6 },
  button: { alignSelf: 'center', minWidth: 200 },
});
