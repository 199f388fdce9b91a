import { PickerScreen } from '@/components/lists/PickerScreen';
import { useWholeQuery } from '@/components/lists/useWholeQuery';
import { useRoute } from '@/navigation/useRoute';

import type { CategoryQuery, TicketKind } from '../TicketKind';

/** What a request of this kind can be about. */
export function CategoryPicker({ kind: { category } }: { kind: TicketKind }) {
  const { params } = useRoute<'RequestCategoryScreen'>();
  return (
    <PickerScreen
      title={category.title}
      source={useWholeQuery<CategoryQuery>(category.query, {})}
      labelOf={({ name }) => name}
      noteOf={({ description }) => description}
      onPick={params.onSelected}
    />
  );
}
