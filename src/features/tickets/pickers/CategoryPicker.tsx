import { PickerScreen } from '@/components/lists/PickerScreen';
import { useWholeQuery } from '@/components/lists/useWholeQuery';
import type { CategoryQuery } from '@/data/calls/tickets/TicketService';
import { ticketServiceOf } from '@/data/calls/tickets/ticketServiceOf';
import { useRoute } from '@/navigation/useRoute';

import type { TicketKind } from '../TicketKind';

/** What a request of this kind can be about. */
export function CategoryPicker({ kind }: { kind: TicketKind }) {
  const { params } = useRoute<'RequestCategoryScreen'>();
  return (
    <PickerScreen
      title={kind.category.title}
      source={useWholeQuery<CategoryQuery>(ticketServiceOf(kind.name).categories, {})}
      labelOf={({ name }) => name}
      noteOf={({ description }) => description}
      onPick={params.onSelected}
    />
  );
}
