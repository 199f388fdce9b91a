import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { IconText } from '@/components/details/IconText';
import { Line } from '@/components/details/Line';
import { StatusChip } from '@/components/details/StatusChip';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { TimelineItem } from '@/components/details/TimelineItem';
import { AvatarFrame } from '@/components/media/AvatarFrame';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { formatNumber } from '@/components/utils/numbers';
import { lookOfLeave } from '@/config/leaveStatus';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import type { LeaveRequest } from '../leaveQueries';

interface Props {
  item: LeaveRequest;
  /** What can be seen of the certificate, and done with it. */
  certificate: ReactNode;
  /** Buttons. */
  children: ReactNode;
}

/** All that is known of a leave request. */
export function LeaveDetailCard({ item, certificate, children }: Props) {
  const total = item.total_day_off ?? 0;
  const paid = (item.paid_day ?? 0) + (item.annual_leave_day ?? 0);
  const ends = [
    { caption: 'Ngày bắt đầu nghỉ phép', day: item.start_date_off },
    { caption: 'Ngày kết thúc nghỉ phép', day: item.end_date_off },
  ];
  const totals = [
    { caption: 'Tổng ngày nghỉ', days: total },
    { caption: 'Có lương', days: paid },
    { caption: 'Không lương', days: total - paid },
  ];
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <AvatarFrame source={{ uri: item.user?.avatar }} />
        <View style={styles.person}>
          <StatusChip text={item.status ?? ''} color={lookOfLeave(item.db_status).color} />
          <Text size={FontSizes.medium}>
            <Text face="bold">{item.user?.name}</Text> - {item.user?.position}
          </Text>
        </View>
      </View>
      <View>
        <TextValueSpaceBetween text="Số điện thoại" value={item.emergency_phone} />
        <TextValueSpaceBetween text="Vị trí làm việc" value={item.store?.code ?? 'không có'} />
        {item.personInCharge ? (
          <TextValueSpaceBetween text="Người thay thế" value={item.personInCharge.name} />
        ) : null}
      </View>
      <Text face="bold" size={FontSizes.medium}>
        {item.storeDateOffType?.name}
      </Text>
      {item.description ? <Text color={Colors.warm_grey}>{item.description}</Text> : null}
      <View>
        {ends.map(({ caption, day }, index) => (
          <TimelineItem key={caption} isLast={index === ends.length - 1}>
            <Text>{caption}</Text>
            <IconText materialIcon="calendar" face="medium" text={dateText(day, 'DD-MM-YYYY')} />
          </TimelineItem>
        ))}
      </View>
      {certificate}
      <Line />
      <View style={styles.totals}>
        {totals.map(({ caption, days }) => (
          <View key={caption} accessible style={styles.total}>
            <Text face="bold" size={FontSizes.larg}>
              {formatNumber(days)}
            </Text>
            <Text color={Colors.warm_grey} style={styles.caption}>
              {caption}
            </Text>
          </View>
        ))}
      </View>
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 14 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  person: { flex: 1, gap: 6 },
  totals: { flexDirection: 'row' },
  total: { flex: 1, alignItems: 'center' },
  caption: { textAlign: 'center' },
});
