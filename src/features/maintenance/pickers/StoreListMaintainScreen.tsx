import { PickerScreen } from '@/components/lists/PickerScreen';
import { usePagedList } from '@/components/lists/usePagedList';
import { StoreListItem } from '@/components/stores/StoreListItem';
import { useRoute } from '@/navigation/useRoute';
import type { StoreRecord } from '@/store/user/Employee';

import { ListStoreApi } from '../maintenanceApi';

export interface StoreListMaintainParams {
  storeUserSelect?: readonly StoreRecord[];
  /** Gets the ticked stores. The picker has gone back by then. */
  onSelected: (stores: readonly StoreRecord[]) => void;
}

/** The stores of the chain, as the product service knows them: by their code alone. */
export function StoreListMaintainScreen() {
  const { storeUserSelect, onSelected } = useRoute<'STORE_LIST_MAINTAIN_SCREEN'>().params;
  const source = usePagedList({
    loadPage: ListStoreApi,
    limit: Infinity,
    keyOf: ({ code }: StoreRecord) => code,
  });
  return (
    <PickerScreen
      title="Danh sách cửa hàng"
      searchHint="Nhập mã cửa hàng cần tìm"
      source={source}
      labelOf={({ code }) => code}
      renderRow={(store, isPicked, onPress) => (
        <StoreListItem item={{ ...store, select: isPicked }} isSeveral onPress={onPress} />
      )}
      picked={storeUserSelect}
      onPickSeveral={onSelected}
    />
  );
}
