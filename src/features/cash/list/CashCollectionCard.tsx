import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { StatusChip } from '@/components/details/StatusChip';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Touchable } from '@/components/Touchable';
import { cashStatusOf } from '@/config/cashStatus';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';
import type { CashCollection } from '@/store/cash/CashCollection';

import { canCancel, totalOf, vnd, type CashUser } from '../cashTexts';
import { OrderFacts } from '../OrderFacts';

interface Props {
  cashCollect: CashCollection;
  user: CashUser;
  onPressDetailReceipt: () => void;
  onPressWatchDiffAx: () => void;
  onPressCancel: () => void;
}

const isDiffering = ({ status, revenueDetails }: CashCollection) =>
  status !== 'canceled' && (revenueDetails ?? []).some(({ totalDifference }) => Boolean(totalDifference));

/** One hand-over of a store's cash. */
export function CashCollectionCard({
  cashCollect: order,
  user,
  onPressDetailReceipt,
  onPressWatchDiffAx,
  onPressCancel,
}: Props) {
  const status = cashStatusOf(order.status);
  return (
    <Card>
      <Touchable onPress={onPressDetailReceipt} style={styles.open}>
        <View style={styles.head}>
          <Title>{`#${order.id}`}</Title>
          <StatusChip text={status.label} color={status.color} />
          <View style={styles.arrow}>
            <Icon materialIcon="chevron-right" size={24} color={Colors.warm_grey} />
          </View>
        </View>
        <View style={styles.total}>
          <Text>Tổng tiền :</Text>
          <Text face="bold" size={FontSizes.h18} color={Colors.dark}>
            {vnd(totalOf(order))}
          </Text>
        </View>
        <OrderFacts order={order} />
      </Touchable>
      {isDiffering(order) ? (
        <Touchable onPress={onPressWatchDiffAx} style={styles.banner}>
          <Icon materialIcon="alert-circle-outline" size={22} color={Colors.red} />
          <Text face="medium" color={Colors.dark} style={styles.bannerText}>
            Số tiền tạo đơn chênh lệch ghi nhận trên AX
          </Text>
          <Icon materialIcon="eye-outline" size={22} color={Colors.warm_grey} />
        </Touchable>
      ) : null}
      {canCancel(user, order) ? (
        <Button
          outlined
          look="compact"
          color={Colors.red_F13642}
          text="Huỷ đơn"
          onPress={onPressCancel}
          style={styles.cancel}
        />
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  open: { gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  arrow: { flex: 1, alignItems: 'flex-end' },
  total: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  banner: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    borderRadius: Corners.control,
    backgroundColor: 'rgba(255, 59, 48, 0.1)',
  },
  bannerText: { flex: 1, paddingVertical: 6 },
  cancel: { alignSelf: 'flex-end' },
});
