import dayjs, { type Dayjs } from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { graphql } from 'relay-runtime';

import type { HistoryCheckInQLKVQuery } from '@/__generated__/HistoryCheckInQLKVQuery.graphql';
import { Card } from '@/components/Card';
import { IconText } from '@/components/details/IconText';
import { PagedList } from '@/components/lists/PagedList';
import { useWholeQuery } from '@/components/lists/useWholeQuery';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';

import { visitsByDay } from './visitsByDay';

const query = graphql`
  query HistoryCheckInQLKVQuery($limit: Int, $page: Int, $greater: String, $less: String) {
    storeUserWorkingShiftTracking(
      limit: $limit
      page: $page
      created_at_greater_than: $greater
      created_at_less_than: $less
    ) {
      store {
        id
        address
      }
      created_at
      db_status
    }
  }
`;

const TIME = 'YYYY-MM-DD HH:mm:ss';

/** The last second before the month and the first one after it: the service leaves out both. */
const aroundMonth = (month: Dayjs) => ({
  greater: month.startOf('month').subtract(1, 'second').format(TIME),
  less: month.add(1, 'month').startOf('month').format(TIME),
});

const clock = (time: string | undefined) => (time ? dayjs(time).format('HH:mm') : '--:--');

/** When an area manager came to the stores in a month, and left them. */
export function VisitHistory({ month }: { month: Dayjs }) {
  const events = useWholeQuery<HistoryCheckInQLKVQuery>(query, aroundMonth(month));
  return (
    <PagedList
      source={{ ...events, rows: visitsByDay(events.rows), keyOf: ({ title }) => title }}
      contentContainerStyle={{ paddingTop: 12 }}
      renderItem={({ title, data }) => (
        <Card style={styles.day}>
          <Text face="bold" color={Colors.primaryKeyColor} style={styles.date}>
            {dayjs(title).format('DD MMM')}
          </Text>
          <View style={styles.visits}>
            {data.map(({ checkIn, checkOut, store }) => (
              <View key={checkIn ?? checkOut} style={styles.visit}>
                <IconText
                  icon="business-man"
                  face="medium"
                  text={`Làm việc từ ${clock(checkIn)} - ${clock(checkOut)}`}
                  color={Colors.primaryKeyColor}
                />
                <IconText icon="place" text={store?.address} />
              </View>
            ))}
          </View>
        </Card>
      )}
    />
  );
}

const styles = StyleSheet.create({
  day: { flexDirection: 'row', gap: 12 },
  date: { width: '20%' },
  visits: { flex: 1, gap: 12 },
  visit: { gap: 4 },
});
