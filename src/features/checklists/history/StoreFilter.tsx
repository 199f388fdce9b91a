import { useState } from 'react';

import { FilterDialog } from '@/components/filters/FilterDialog';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

interface Props {
  stores: readonly StoreRecord[];
  onChoose: (stores: readonly StoreRecord[]) => void;
  onClear: () => void;
  onClose: () => void;
}

/** Chooses the stores whose checks are listed. */
export function StoreFilter({ stores, onChoose, onClear, onClose }: Props) {
  const [chosen, setChosen] = useState(stores);
  const dispatch = useAppDispatch();
  return (
    <FilterDialog onClose={onClose} onApply={() => onChoose(chosen)} onClear={onClear}>
      <InputDropDown
        placeholder="Chọn cửa hàng"
        value={chosen.map(({ code }) => code ?? '')}
        onPress={() => dispatch(actions.navStoreList({ picked: chosen, onSelected: setChosen }))}
      />
    </FilterDialog>
  );
}
