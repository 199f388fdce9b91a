import { PickerScreen } from '@/components/lists/PickerScreen';
import { useWholeQuery } from '@/components/lists/useWholeQuery';
import { useRoute } from '@/navigation/useRoute';
import type { Category } from '@/store/user/ticketFilter';

import type { TicketKind } from '../TicketKind';

interface CategoriesQuery {
  variables: { page?: number; limit?: number };
  response: { categories: readonly (Category & { description?: string | null })[] };
}

/** What a request of this kind can be about. */
export function CategoryPicker({ kind: { category } }: { kind: TicketKind }) {
  const { params } = useRoute<'RequestCategoryScreen'>();
  return (
    <PickerScreen
      title={category.title}
      source={useWholeQuery<CategoriesQuery>(category.query, {})}
      labelOf={({ name }) => name}
      noteOf={({ description }) => description}
      onPick={params.onSelected}
    />
  );
}
