import { useState } from 'react';

import { PickerScreen } from '@/components/lists/PickerScreen';
import { StoreListItem } from '@/components/stores/StoreListItem';
import { useChainStores } from '@/components/stores/useChainStores';
import { useRoute } from '@/navigation/useRoute';
import { useAppSelector } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

/** With a `type`, one store is chosen at a tap; without, several, which the check button hands back. */
export type StoreListParams =
  | { type: string; storeUserSelect?: StoreRecord; onSelected: (store: StoreRecord) => void }
  | {
      type?: undefined;
      /** What is ticked at first; without it, the stores of the saved maintenance filter. */
      picked?: readonly StoreRecord[];
      onSelected: (stores: readonly StoreRecord[]) => void;
    };

/** Finds stores of the whole chain by a part of their code. */
export function StoreListScreen() {
  const { params } = useRoute<'StoreList'>();
  const { store, storeSelected } = useAppSelector((state) => state.user);
  const [code, setCode] = useState('');
  const stores = useChainStores(code);
  const ownStore = params.type === undefined ? null : (params.storeUserSelect ?? store);

  return (
    <PickerScreen
      title="Danh sách cửa hàng"
      searchHint="Nhập mã cửa hàng cần tìm"
      onSearch={setCode}
      source={stores}
      labelOf={(row) => row.code}
      renderRow={(row, isPicked, onPress) => (
        <StoreListItem
          item={{ ...row, select: isPicked }}
          isSeveral={params.type === undefined}
          onPress={onPress}
        />
      )}
      {...(params.type === undefined
        ? { picked: params.picked ?? storeSelected, onPickSeveral: params.onSelected }
        : { picked: ownStore ? [ownStore] : [], onPick: params.onSelected })}
    />
  );
}
