import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { Fonts, FontSizes } from '@/config/theme/Fonts';
import type { AlertPayload } from '@/store/app/AlertPayload';

import { AlertModal } from './AlertModal';

interface Props {
  locationError: AlertPayload;
  onClose: () => void;
}

/** An alert about the phone's position, with the position where there is one. */
export function HomeAlert({ locationError, onClose }: Props) {
  const { payload: position, ...alert } = locationError;
  return (
    <AlertModal {...alert} onClose={onClose}>
      {position ? (
        <View style={styles.row}>
          <Coordinate value={position.latitude} label="vĩ độ " />
          <Coordinate value={position.longitude} label="kinh độ" />
        </View>
      ) : null}
    </AlertModal>
  );
}

function Coordinate({ value, label }: { value: number; label: string }) {
  return (
    <View style={styles.column}>
      <Text style={styles.value}>{value}</Text>
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center' },
  value: { fontFamily: Fonts.demiBold, fontSize: FontSizes.small, color: Colors.charcoal_grey },
  label: { fontFamily: Fonts.regular, fontSize: FontSizes.small, color: Colors.charcoal_grey },
});
