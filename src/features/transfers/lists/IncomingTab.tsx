import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { EmptyRetryView } from '@/components/states/EmptyRetryView';
import { useCallQuery } from '@/data/useCallQuery';
import { useToday } from '@/platform/useToday';

import { TransferOrderRow } from './TransferOrderRow';
import type { TransferTab } from './TransferTab';

/** The orders that are on their way to a store. */
export function IncomingTab({ load, of, placeOf, onOpen }: TransferTab) {
  const query = useCallQuery(load, { of, today: useToday() });
  return (
    <PagedList
      source={{ ...listOfQuery(query, query.data), keyOf: ({ transfer_id }) => transfer_id }}
      empty={<EmptyRetryView icon="truck-outline" description="Không có TF" onRetryPress={query.reload} />}
      renderItem={(order) => (
        <TransferOrderRow order={order} place={placeOf(order)} onPress={() => onOpen(order)} />
      )}
    />
  );
}
