import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { formatNumber } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';

import type { LeaveRequest } from './leaveQueries';

interface Props {
  request: Pick<LeaveRequest, 'start_date_off' | 'end_date_off' | 'total_day_off'>;
}

/** The first and the last day of a leave, and how many it has. */
export const LeaveDays = ({ request }: Props) => (
  <View accessible style={styles.line}>
    <Text>{dateText(request.start_date_off, 'DD-MM-YYYY')}</Text>
    <Icon materialIcon="trending-neutral" color={Colors.warm_grey} />
    <Text>{dateText(request.end_date_off, 'DD-MM-YYYY')}</Text>
    {request.total_day_off == null ? null : (
      <Text face="demiBold">({formatNumber(request.total_day_off)} ngày)</Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
});
