import { PickerScreen } from '@/components/lists/PickerScreen';
import { usePagedList } from '@/components/lists/usePagedList';
import { useRoute } from '@/navigation/useRoute';

import { getInventory, type StoreInventoryItem } from '../shared/getInventory';

export interface SuppliesPickerParams {
  onSelected: (item: StoreInventoryItem) => void;
}

/** Material for a repair. */
export function SuppliesPicker() {
  const { params } = useRoute<'SUPPLIES_LIST_SCREEN'>();
  const source = usePagedList({
    loadPage: getInventory,
    limit: Infinity,
    keyOf: ({ itemId }: StoreInventoryItem) => itemId,
  });
  return (
    <PickerScreen
      title="Chọn vật tư"
      searchHint="Nhập tên vật liệu…"
      source={source}
      labelOf={({ itemName }) => itemName}
      onPick={params.onSelected}
    />
  );
}
