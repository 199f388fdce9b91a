import { useState } from 'react';

import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { FilterScreen } from '@/components/filters/FilterScreen';
import { FilterSection } from '@/components/filters/FilterSection';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { CodeInput } from '@/components/inputs/CodeInput';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';
import type { Category } from '@/store/user/ticketFilter';

import { useCategories } from '../pickers/useCategories';
import type { TicketKind } from '../TicketKind';

interface FilterChoice {
  cateSelected: Category | null;
  /** A part of the request's code. */
  code_like: string;
  storeSelected: readonly StoreRecord[];
}

export interface TicketFilterParams {
  /** Gets the choice. The screen has gone back by then. */
  callBack: (choice: FilterChoice) => void;
}

const NO_CHOICE: FilterChoice = { cateSelected: null, code_like: '', storeSelected: [] };

/** Chooses requests by their code, department and stores. */
export function TicketFilterScreen({ kind }: { kind: TicketKind }) {
  const { callBack } = useRoute<'RequestFilterScreen'>().params;
  const [choice, setChoice] = useState(NO_CHOICE);
  const categories = useCategories(kind);
  const dispatch = useAppDispatch();
  const choose = (part: Partial<FilterChoice>) => setChoice((others) => ({ ...others, ...part }));
  const { cateSelected, code_like, storeSelected } = choice;

  return (
    <FilterScreen onClear={() => setChoice(NO_CHOICE)} onApply={() => callBack(choice)}>
      <CodeInput
        title="Mã yêu cầu"
        value={code_like}
        onChangeText={(text) => choose({ code_like: text })}
        inputProps={{ placeholder: 'Ví dụ: 10006791' }}
      />
      <FilterSection
        title="Phòng ban"
        query={{
          isLoading: categories.loading !== null,
          error: categories.failure?.error,
          reload: categories.retry,
        }}
      >
        <ChoiceChips
          options={categories.rows}
          labelOf={({ name }) => name}
          value={cateSelected}
          onChange={(category) => choose({ cateSelected: category })}
        />
      </FilterSection>
      <InputDropDown
        title="Cửa hàng"
        value={storeSelected.map(({ code }) => code ?? '')}
        placeholder="Tất cả"
        onPress={() =>
          dispatch(
            actions.navStoreList({
              picked: storeSelected,
              onSelected: (stores) => choose({ storeSelected: stores }),
            }),
          )
        }
      />
    </FilterScreen>
  );
}
