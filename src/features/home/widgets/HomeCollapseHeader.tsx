import dayjs from 'dayjs';
import { Animated, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { formatMoney } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { isIphoneX } from '@/config/theme/CommonStyles';
import { Fonts, FontSizes } from '@/config/theme/Fonts';
import type { CommissionSummary } from '@/data/calls/earnings';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { HomeBar } from '../HomeBar';
import { storeLine } from '../store/storeLine';

interface Props {
  commission: CommissionSummary;
  /** How far the content below has been scrolled. */
  scrollY: Animated.Value;
  error: string | null;
  onPressUpdateStore: () => void;
}

const COLLAPSED = 104;

/** A header with the commission summary, which makes room while the content below is scrolled. No screen uses it. */
export function HomeCollapseHeader({ commission, scrollY, error, onPressUpdateStore }: Props) {
  const store = useAppSelector((state) => state.user.store);
  const dispatch = useAppDispatch();
  const expanded = isIphoneX() ? 340 : 310;
  const way = expanded - COLLAPSED;
  const { latest_date_commission: day, latest_month_commission: month } = commission;
  const { latest_date_revenue: dayRevenue, latest_month_revenue: monthRevenue } = commission;

  const follow = <Value extends string | number>(from: Value, to: Value, until = way) =>
    scrollY.interpolate({
      inputRange: [0, until],
      outputRange: [from, to] as string[] | number[],
      extrapolate: 'clamp',
    });
  const brandOrWhite = follow('rgb(50, 104, 173)', 'rgb(255, 255, 255)');
  const whiteOrBrand = follow('rgb(255, 255, 255)', 'rgb(50, 104, 173)');

  return (
    <Animated.View style={[styles.header, { height: follow(expanded, COLLAPSED) }]}>
      <HomeBar onPressNotify={() => dispatch(actions.navNotifyList())} />
      <Animated.View style={[styles.summary, { opacity: follow(1, 0, way - 100) }]}>
        <View style={styles.day}>
          <Text face="demiBold">HÔM QUA, {dayjs(day?.date).format('DD/MM/YYYY')}</Text>
          <View style={styles.cells}>
            <Cell label="TIỀN THƯỞNG 1" amount={day?.commission} />
            <Cell label="DOANH THU THEO SAO" amount={dayRevenue?.revenue} />
          </View>
        </View>
        <Text face="demiBold">THÁNG, {dayjs(day?.date).format('MM/YYYY')}</Text>
        <View style={styles.cells}>
          <Cell label="TIỀN THƯỞNG" amount={month?.commission} />
          <Cell label="DOANH THU THEO SAO" amount={monthRevenue?.revenue} />
          <Cell label="KPI" amount={monthRevenue?.kpi} />
        </View>
        <View style={styles.foot}>
          <Icon materialIcon="information-outline" size={18} color={Colors.warm_grey} />
          <Text size={FontSizes.micro} color={Colors.warm_grey} style={styles.fill}>
            Đây là số liệu tạm tính
          </Text>
          <Touchable onPress={() => dispatch(actions.navStaffCommission())} style={styles.foot}>
            <Text color={Colors.blue}>Xem chi tiết</Text>
            <Icon materialIcon="chevron-right" color={Colors.blue} />
          </Touchable>
        </View>
      </Animated.View>
      <Animated.View
        style={[styles.band, { backgroundColor: follow('rgb(244, 245, 249)', 'rgb(50, 104, 173)') }]}
      >
        <Animated.Text
          numberOfLines={1}
          style={[styles.store, { color: follow('rgb(145, 145, 145)', 'rgb(255, 255, 255)') }]}
        >
          {error ?? storeLine(store)}
        </Animated.Text>
        <Touchable label="Cập nhật cửa hàng" onPress={onPressUpdateStore}>
          <Animated.View style={[styles.update, { backgroundColor: brandOrWhite }]}>
            <Animated.Text style={[styles.label, { color: whiteOrBrand }]}>CẬP NHẬT</Animated.Text>
          </Animated.View>
        </Touchable>
      </Animated.View>
    </Animated.View>
  );
}

const Cell = ({ label, amount }: { label: string; amount?: number }) => (
  <View style={styles.fill}>
    <Text size={10} color={Colors.warm_grey}>
      {label}
    </Text>
    <Text face="demiBold" color={Colors.green}>
      {amount === undefined ? 'Chưa có thông tin' : `${formatMoney(amount)}đ`}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    overflow: 'hidden',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.grayIcon,
    backgroundColor: Colors.white,
  },
  summary: { flex: 1, overflow: 'hidden', paddingHorizontal: 12, gap: 6 },
  day: { padding: 8, gap: 4, borderRadius: 6, backgroundColor: Colors.pale_grey },
  cells: { flexDirection: 'row', gap: 8 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  fill: { flex: 1 },
  band: { minHeight: 48, paddingHorizontal: 12, flexDirection: 'row', alignItems: 'center', gap: 12 },
  store: { flex: 1, fontFamily: Fonts.medium, fontSize: FontSizes.small },
  update: { width: 75, height: 31, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
  label: { fontFamily: Fonts.demiBold, fontSize: FontSizes.micro },
});
