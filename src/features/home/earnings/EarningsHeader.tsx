import dayjs from 'dayjs';
import { ScrollView, StyleSheet } from 'react-native';

import { shadow } from '@/components/frame/shadow';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { formatMoney } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners, pageInset } from '@/config/theme/Shapes';
import { reportFault } from '@/data/reportFault';
import { useToday } from '@/platform/useToday';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { Earnings, EarningsFailures } from './useEarnings';

interface Props {
  figures: Earnings;
  failures: EarningsFailures;
}

const NOT_LOADED = 'Chưa tải được';
const UNKNOWN = 'Chưa có thông tin';

/** What a record doesn't tell is not 0. */
const money = (amount?: number | null) => (amount == null ? UNKNOWN : `${formatMoney(amount)}đ`);

/** An answer that makes no sense costs its own card alone, not home. */
function inWords<Figure>(figure: Figure, text: (figure: Figure) => string) {
  try {
    return text(figure);
  } catch (error) {
    reportFault(error);
    return NOT_LOADED;
  }
}

/** What the employee earns and how their store does: one line to swipe through, above the features. */
export function EarningsHeader({ figures, failures }: Props) {
  const dispatch = useAppDispatch();
  const { storeKpiRevenueBi: kpi } = figures;
  const thisMonth = dayjs(useToday());
  const lastMonth = thisMonth.subtract(1, 'month');

  function show<Key extends keyof Earnings>(key: Key, text: (figure: NonNullable<Earnings[Key]>) => string) {
    const figure = figures[key];
    if (figure) return inWords(figure, text);
    if (failures[key]) return NOT_LOADED;
    return figure === undefined ? '…' : UNKNOWN;
  }

  const openCommission = () => dispatch(actions.navStaffCommission());
  const openSalary = () => dispatch(actions.navChangeScreen({ screenName: 'DETAIL_SALARY_SCREEN' }));
  const openDeliveries = () => dispatch(actions.navChangeScreen({ screenName: 'DELIVERY_LIST_SCREEN' }));
  const openStoreKpi = () => dispatch(actions.navChangeScreen({ screenName: 'DETAIL_KPI_STORE_SCREEN' }));

  const cards = [
    {
      title: 'Thưởng hôm nay',
      value: show('commissionDateEstimate', (day) => money(day.commission)),
      note: 'Số liệu tạm tính',
      open: openCommission,
    },
    {
      title: `Thưởng tháng ${thisMonth.format('M')}`,
      value: show('commisionMonthEstimate', (month) => money(month.commission)),
      note: show(
        'commissionPrevMonth',
        (month) => `Tháng ${lastMonth.format('M')}: ${money(month.commission)}`,
      ),
      open: openCommission,
    },
    {
      title: 'Kết quả cửa hàng',
      value: show('storeKpiRevenueBi', ({ percentKPI }) =>
        percentKPI == null ? UNKNOWN : `${Math.round(percentKPI)}% KPI`,
      ),
      note: kpi ? `Doanh thu: ${money(kpi.NetRevenue)}` : '',
      open: openStoreKpi,
    },
    {
      title: `Lương tháng ${thisMonth.format('M')}`,
      value: show('salary', ({ gross_salary }) => money(gross_salary)),
      note: 'Xem chi tiết',
      open: openSalary,
    },
    {
      title: 'Thưởng thanh lý',
      value: show('liquidationBonus', ({ details }) =>
        money((details ?? []).reduce((sum, { total }) => sum + Number(total), 0)),
      ),
      note: `Tháng ${thisMonth.format('M')}`,
      open: openCommission,
    },
    {
      title: 'Thưởng theo sao',
      value: show('commissionStar', (star) => money(star.commission)),
      note: `Tháng ${lastMonth.format('M')}`,
      open: openCommission,
    },
    {
      title: 'Giao hàng',
      value: show('delivery', ({ total_order }) => (total_order == null ? UNKNOWN : `${total_order} đơn`)),
      note: show('delivery', (delivery) => money(delivery.commission)),
      open: openDeliveries,
    },
  ];

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.line}
    >
      {cards.map(({ title, value, note, open }) => (
        <Touchable key={title} onPress={open} style={styles.card}>
          <Text size={FontSizes.micro} color={Colors.warm_grey}>
            {title}
          </Text>
          <Text face="demiBold" size={FontSizes.medium} color={Colors.blue}>
            {value}
          </Text>
          <Text size={FontSizes.micro} color={Colors.warm_grey}>
            {note}
          </Text>
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  line: { paddingHorizontal: pageInset, paddingVertical: 6, gap: 10 },
  card: {
    ...shadow(2),
    minWidth: 136,
    paddingHorizontal: 12,
    paddingVertical: 10,
    gap: 2,
    borderWidth: 1,
    borderColor: Colors.greyBorder,
    borderRadius: Corners.card,
  },
});
