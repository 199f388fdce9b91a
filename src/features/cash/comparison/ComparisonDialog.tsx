import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Line } from '@/components/details/Line';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { DialogContainer } from '@/components/dialogs/DialogContainer';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';

import { vnd } from '../cashTexts';

export interface ComparedLine {
  heading: string;
  /** An amount, or what is said in its place. */
  rows: readonly (readonly [label: string, amount: number | string | null | undefined, isStrong?: boolean])[];
}

interface Props {
  title: string;
  /** It is opened because the amounts differ. */
  isWarning?: boolean;
  storeCode?: string;
  lines: readonly ComparedLine[];
  /** What the phone's back button does. */
  onBack: () => void;
  /** The buttons. */
  children: ReactNode;
}

/** What a store has counted beside what the other systems know of the same days. */
export const ComparisonDialog = ({ title, isWarning = false, storeCode, lines, onBack, children }: Props) => (
  <DialogContainer onBack={onBack}>
    <DialogCard title={title} color={isWarning ? Colors.red : undefined} footer={children}>
      <View style={styles.row}>
        <Text>Mã cửa hàng :</Text>
        <Text face="demiBold" color={Colors.dark}>
          {storeCode}
        </Text>
      </View>
      {lines.map(({ heading, rows }, index) => (
        <View key={index} style={styles.block}>
          <Text face="demiBold" color={Colors.warm_grey} role="heading">
            {heading}
          </Text>
          <Line />
          {rows.map(([label, amount, isStrong]) => (
            <View key={label} accessible style={styles.row}>
              <Text face={isStrong ? 'demiBold' : 'regular'} style={styles.label}>
                {label}
              </Text>
              <Text
                face="demiBold"
                color={isStrong && amount ? Colors.red_F13642 : Colors.dark}
                style={styles.amount}
              >
                {typeof amount === 'string' ? amount : vnd(amount)}
              </Text>
            </View>
          ))}
        </View>
      ))}
    </DialogCard>
  </DialogContainer>
);

const styles = StyleSheet.create({
  block: { gap: 8, padding: 12, borderRadius: Corners.card, backgroundColor: Colors.white },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  label: { flex: 1 },
  amount: { textAlign: 'right' },
});
