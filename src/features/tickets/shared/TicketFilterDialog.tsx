import { useState } from 'react';

import { DateRange } from '@/components/filters/DateRange';
import { FilterDialog } from '@/components/filters/FilterDialog';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { Switch } from '@/components/inputs/Switch';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';
import type { TicketFilter } from '@/store/user/ticketFilter';

/** A filter whose category is one of any service. */
export type FilterBy<Category> = Omit<TicketFilter, 'category'> & { category: Category | null };

/** Said in place of the requests: the phone keeps a filter for weeks, and who forgot it would think that there are none. */
export const FILTERED_OUT = 'Không có yêu cầu nào phù hợp với bộ lọc';

interface Props<Category> {
  title?: string;
  /** Said while no category is chosen. */
  categoryHint: string;
  chooseCategory: (onSelected: (category: Category) => void) => void;
  /** Without it, the stores of the main service are offered. */
  chooseStores?: (
    picked: readonly StoreRecord[],
    onSelected: (stores: readonly StoreRecord[]) => void,
  ) => void;
  asksForDays?: boolean;
  /** Offers to see only what is overdue. */
  asksForOverdue?: boolean;
  /** What the list is filtered by now. */
  filter: FilterBy<Category>;
  onApply: (filter: FilterBy<Category>) => void;
  onClear: () => void;
  onClose: () => void;
}

/** Chooses what a list of requests shows. Nothing changes until it is applied. */
export function TicketFilterDialog<Category extends { name?: string | null }>({
  title,
  categoryHint,
  chooseCategory,
  chooseStores,
  asksForDays,
  asksForOverdue,
  filter,
  onApply,
  onClear,
  onClose,
}: Props<Category>) {
  const [changes, setChanges] = useState<Partial<FilterBy<Category>>>({});
  const chosen = { ...filter, ...changes };
  const dispatch = useAppDispatch();
  const choose = (part: Partial<FilterBy<Category>>) => setChanges((others) => ({ ...others, ...part }));
  const { category, stores, from = null, to = null, isExpired = false } = chosen;
  const takeStores = (picked: readonly StoreRecord[]) => choose({ stores: picked });

  return (
    <FilterDialog title={title} onApply={() => onApply(chosen)} onClear={onClear} onClose={onClose}>
      <InputDropDown
        value={category?.name}
        placeholder={categoryHint}
        onPress={() => chooseCategory((picked) => choose({ category: picked }))}
        onClear={() => choose({ category: null })}
      />
      <InputDropDown
        value={stores.map(({ code }) => code ?? '')}
        placeholder="Chọn cửa hàng"
        onPress={() =>
          chooseStores
            ? chooseStores(stores, takeStores)
            : dispatch(actions.navStoreList({ picked: stores, onSelected: takeStores }))
        }
      />
      {asksForDays ? <DateRange value={{ from, to }} onChange={choose} /> : null}
      {asksForOverdue ? (
        <Switch
          showsLabel
          label="Trễ hạn"
          value={isExpired}
          onValueChange={(value) => choose({ isExpired: value })}
        />
      ) : null}
    </FilterDialog>
  );
}
