import 'dayjs/locale/vi';

import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { StatusChip } from '@/components/details/StatusChip';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { lookOfLeave } from '@/config/leaveStatus';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { actionsOn, leaveActions, type LeaveActionName } from '../actions/leaveActions';
import { LeaveDays } from '../LeaveDays';
import type { LeaveRequest } from '../leaveQueries';
import { VerifyMark } from '../VerifyMark';

interface Props {
  item: LeaveRequest;
  onPress: () => void;
  onPressAction: (name: LeaveActionName) => void;
}

/** One of the employee's own leave requests, under the day on which it was filed. */
export function DayOffRequestCard({ item, onPress, onPressAction }: Props) {
  const filed = item.created_at ? dayjs(item.created_at).locale('vi') : null;
  const offered = actionsOn(item, 'own');
  return (
    <Card style={styles.card}>
      <Touchable onPress={onPress} style={styles.facts}>
        <View style={styles.head}>
          <View>
            <Text face="light" size={36}>
              {filed?.format('DD')}
            </Text>
            <Text color={Colors.warm_grey}>{filed?.format('[Tháng] MM, dddd')}</Text>
          </View>
          <StatusChip text={item.status ?? ''} color={lookOfLeave(item.db_status).color} />
        </View>
        <View style={styles.type}>
          <Text face="medium" size={FontSizes.medium}>
            {item.storeDateOffType?.name}
          </Text>
          <VerifyMark status={item.db_verify_status} />
        </View>
        <LeaveDays request={item} />
      </Touchable>
      {offered.length > 0 ? (
        <View style={styles.actions}>
          {offered.map((name) => (
            <Touchable key={name} onPress={() => onPressAction(name)} style={styles.action}>
              <Text face="medium" size={FontSizes.medium} color={Colors.red}>
                {leaveActions[name].buttonName.toLocaleUpperCase('vi')}
              </Text>
            </Touchable>
          ))}
        </View>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, gap: 0 },
  facts: { padding: 12, gap: 6 },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  type: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: -12, paddingHorizontal: 4 },
  action: {
    minWidth: 64,
    minHeight: 44,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
