import type { ListSource } from '@/components/lists/ListSource';
import { PickerScreen } from '@/components/lists/PickerScreen';
import { StoreListItem } from '@/components/stores/StoreListItem';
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

interface Props {
  params: StoreListParams;
  source: ListSource<StoreRecord>;
  /** For a source that has more to offer for what is typed. */
  onSearch?: (code: string) => void;
}

/** Chooses stores by a part of their code. */
export function StorePicker({ params, source, onSearch }: Props) {
  const { store, storeSelected } = useAppSelector((state) => state.user);
  const ownStore = params.type === undefined ? null : (params.storeUserSelect ?? store);

  return (
    <PickerScreen
      title="Danh sách cửa hàng"
      searchHint="Nhập mã cửa hàng cần tìm"
      onSearch={onSearch}
      source={source}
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
