import { PickerScreen } from '@/components/lists/PickerScreen';
import { useRoute } from '@/navigation/useRoute';

import type { TicketKind } from '../TicketKind';
import { useCategories } from './useCategories';

/** What a request of this kind can be about. */
export function CategoryPicker({ kind }: { kind: TicketKind }) {
  const { params } = useRoute<'RequestCategoryScreen'>();
  return (
    <PickerScreen
      title={kind.category.title}
      source={useCategories(kind)}
      labelOf={({ name }) => name}
      noteOf={({ description }) => description}
      onPick={params.onSelected}
    />
  );
}
