import type { Dayjs } from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { graphql } from 'relay-runtime';

import type { HistoryQuery } from '@/__generated__/HistoryQuery.graphql';
import { Card } from '@/components/Card';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useToday } from '@/platform/useToday';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { daysOfMonth } from '../shared/daysOfMonth';
import { useAnyShiftNews } from '../shared/shiftNews';
import { countText } from '../shared/shiftTexts';
import { ShiftCells } from './ShiftCells';

const query = graphql`
  query HistoryQuery($working_date_greater_than: String, $working_date_less_than: String) {
    storeUserWorkingShift(
      working_date_greater_than_equal: $working_date_greater_than
      working_date_less_than_equal: $working_date_less_than
    ) {
      ...ShiftRow @relay(mask: false)
    }
    countStoreUserWorkingShift(
      working_date_greater_than_equal: $working_date_greater_than
      working_date_less_than_equal: $working_date_less_than
    ) {
      total_work_day_value
      total_day_off
      total_absent_shift
      total_partially_complete_shift
    }
  }
`;

/** An employee's shifts of a month, the current one up to today, under their totals. */
export function ShiftHistory({ month }: { month: Dayjs }) {
  const dispatch = useAppDispatch();
  const employeeId = useAppSelector((state) => state.user.employee_id);
  const today = useToday();
  const [first, last] = daysOfMonth(month);
  const history = useGraphQuery<HistoryQuery>(query, {
    working_date_greater_than: first,
    working_date_less_than: month.isSame(today, 'month') ? today : last,
  });
  useAnyShiftNews(history.reload);
  const shifts = history.data?.storeUserWorkingShift ?? [];
  const totals = history.data?.countStoreUserWorkingShift;
  const daysOff = totals?.total_day_off ?? 0;

  return (
    <PagedList
      source={listOfQuery(history, shifts)}
      contentContainerStyle={{ paddingTop: 0 }}
      header={
        totals && shifts.length > 0 ? (
          <View style={styles.totals}>
            <Text style={styles.total}>Mã nhân viên: {employeeId}</Text>
            <Text style={styles.total}>
              Số ngày nghỉ: {countText(daysOff + (totals.total_absent_shift ?? 0))}
            </Text>
            <Text style={styles.total}>Tổng ngày công: {countText(totals.total_work_day_value)}</Text>
            <Text style={styles.total}>Số ngày nghỉ phép: {countText(daysOff)}</Text>
          </View>
        ) : undefined
      }
      renderItem={(shift) => (
        <Card
          style={styles.shift}
          onPress={() =>
            dispatch(
              actions.navHistoryDetail({
                id: shift.db_id,
                working_date_less_than_equal: shift.working_date,
                status: shift.status,
              }),
            )
          }
        >
          <Text color={Colors.warm_grey}>{dateText(shift.working_date, 'DD MMM')}</Text>
          <ShiftCells shift={shift} />
        </Card>
      )}
    />
  );
}

const styles = StyleSheet.create({
  totals: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 6,
    marginBottom: 12,
    padding: 16,
    backgroundColor: Colors.primaryKeyColor,
  },
  total: { width: '50%', color: Colors.white },
  shift: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, padding: 12 },
});
