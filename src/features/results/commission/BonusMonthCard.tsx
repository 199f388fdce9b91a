import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Collapsible } from '@/components/details/Collapsible';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { useRoom } from '@/platform/useRoom';

import { dongText } from './dongText';
import type { BonusMonth } from './mergeCommissionWithLiquid';

interface RowProps {
  texts: readonly [day: string, star: string, liquidation: string];
  isBold?: boolean;
  isOpen?: boolean;
}

/** So that days and millions stay in one line on a scanner handset. */
const widths = [1, 1.05, 0.92];

function Row({ texts, isBold = false, isOpen }: RowProps) {
  const { isNarrow } = useRoom();
  return (
    <View accessible={isOpen === undefined} style={styles.row}>
      <View style={[styles.texts, isNarrow && styles.below]}>
        {texts.map((text, column) => (
          <Text
            key={column}
            face={isBold ? 'demiBold' : 'regular'}
            color={Colors.dark}
            style={[
              isNarrow && column === 0 ? styles.wholeLine : { flex: widths[column] },
              column > 0 && styles.amount,
            ]}
          >
            {text}
          </Text>
        ))}
      </View>
      <View style={styles.arrow}>
        {isOpen === undefined ? null : (
          <Icon materialIcon={isOpen ? 'chevron-up' : 'chevron-down'} size={24} color={Colors.warm_grey} />
        )}
      </View>
    </View>
  );
}

/** A month's bonuses; a press shows its days. */
export function BonusMonthCard({ month, commission, totalLiquid, details = [] }: BonusMonth) {
  const isLiquidKnown = totalLiquid !== undefined;
  const liquidText = (amount?: number | null) => (isLiquidKnown ? dongText(amount ?? 0) : '—');
  return (
    <Card style={styles.card}>
      <Collapsible
        renderHeader={(isOpen) => (
          <Row
            isBold
            isOpen={isOpen}
            texts={[`Tháng ${dayjs(month).format('MM-YYYY')}`, 'Thưởng sao', 'Thưởng thanh lý']}
          />
        )}
        renderBody={(isOpen) => {
          if (!isOpen) return null;
          if (details.length === 0) return <Text style={styles.none}>Không có dữ liệu</Text>;
          return details.map(({ TransDate, Total, LiquidBonus }) => (
            <Row
              key={TransDate}
              texts={[dayjs(TransDate).format('DD-MM-YYYY'), dongText(Total ?? 0), liquidText(LiquidBonus)]}
            />
          ));
        }}
      />
      {details.length > 0 ? (
        <Row isBold texts={['Tổng', dongText(commission), liquidText(totalLiquid)]} />
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 0 },
  row: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 2 },
  texts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 2 },
  // The amounts stand below their day.
  below: { flexWrap: 'wrap', paddingVertical: 4 },
  wholeLine: { width: '100%' },
  amount: { textAlign: 'right' },
  arrow: { width: 24 },
  none: { padding: 12, textAlign: 'center' },
});
