import { StyleSheet, View } from 'react-native';
import { graphql } from 'relay-runtime';

import type { DayOffContainerUserQuery } from '@/__generated__/DayOffContainerUserQuery.graphql';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { LoadingMask } from '@/components/states/LoadingMask';
import { Text } from '@/components/Text';
import { formatNumber } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useReturn } from '@/navigation/useReturn';

import { useLeaveNews } from '../useLeaveNews';

const query = graphql`
  query DayOffContainerUserQuery {
    user {
      remain_leave
      remain_leave_last_year
    }
  }
`;

/** How many days of leave the employee still has. Each request that is filed or ended may change it. */
export function RemainingLeave() {
  const { data, isLoading, error, reload } = useGraphQuery<DayOffContainerUserQuery>(
    query,
    {},
    { force: true },
  );
  useLeaveNews(reload, reload);
  useReturn(reload);
  const { user } = data ?? {};
  const lastYear = user?.remain_leave_last_year ?? 0;

  const figures = [
    { days: lastYear, caption: 'phép năm trước' },
    // The service counts both years in one number.
    { days: user?.remain_leave ? user.remain_leave - lastYear : 0, caption: 'phép năm nay' },
  ];
  return (
    <View style={styles.figures}>
      {user && !error
        ? figures.map(({ days, caption }) => (
            <View key={caption} accessible style={styles.figure}>
              <Text face="bold" size={36} color={Colors.primaryKeyColor} style={styles.days}>
                {formatNumber(days)}
              </Text>
              <Text color={Colors.warm_grey}>{caption}</Text>
            </View>
          ))
        : null}
      {error && !isAlreadyShown(error) ? (
        <View style={styles.failure}>
          <LoadFailedRow hasInset onRetry={reload} />
        </View>
      ) : null}
      {isLoading && !user ? <LoadingMask /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  figures: { minHeight: 80, flexDirection: 'row', paddingVertical: 8 },
  figure: { flex: 1, alignItems: 'center' },
  days: { lineHeight: 46 },
  failure: { flex: 1 },
});
