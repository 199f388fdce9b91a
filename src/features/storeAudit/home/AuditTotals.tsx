import { StyleSheet, View } from 'react-native';

import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { Spinner } from '@/components/states/Spinner';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import type { GraphQuery } from '@/data/graphql/useGraphQuery';
import { useAppSelector } from '@/store/hooks';

import type { CurrentAudit } from '../shared/CurrentAudit';
import { noAuditText } from '../shared/useCurrentAudit';

interface Props {
  query: GraphQuery<unknown>;
  audit: CurrentAudit | undefined;
}

/** How many products were counted, differ, and there are: of the whole audit and of what has to be counted. */
export function AuditTotals({ query: { data, isLoading, error, reload }, audit }: Props) {
  const store = useAppSelector(({ user }) => user.store);
  const hasFailed = Boolean(error) && !isAlreadyShown(error);
  return (
    <>
      {hasFailed ? <LoadFailedRow onRetry={reload} /> : null}
      {audit ? (
        <View style={styles.table}>
          <Line values={['Đã kiểm', 'Tổng ch.lệch', 'Tổng S.P']} />
          <Line
            title="K.kê tổng:"
            values={[audit.total_counted_items, audit.total_current_difference_items, audit.total_product]}
          />
          <Line
            title="K.kê tối thiểu:"
            values={[
              audit.total_counted_required_items,
              audit.total_current_difference_required_items,
              audit.total_required_audit_product,
            ]}
          />
        </View>
      ) : null}
      {!audit && isLoading ? <Spinner /> : null}
      {data && !audit && !isLoading ? <Text style={styles.none}>{noAuditText(store)}</Text> : null}
    </>
  );
}

interface LineProps {
  title?: string;
  values: readonly (string | number | null | undefined)[];
}

const Line = ({ title, values }: LineProps) => (
  <View accessible style={styles.line}>
    <Text style={styles.title}>{title}</Text>
    {values.map((value, column) => (
      <Text
        key={column}
        face={title ? 'demiBold' : 'regular'}
        size={title ? FontSizes.h18 : FontSizes.small}
        color={title ? Colors.dark : Colors.warm_grey}
        style={styles.value}
      >
        {value}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  table: { gap: 6, paddingHorizontal: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flex: 1.2 },
  value: { flex: 1, textAlign: 'center' },
  none: { paddingHorizontal: 12, textAlign: 'center' },
});
