import { useState } from 'react';

import { DateRange } from '@/components/filters/DateRange';
import { FilterDialog } from '@/components/filters/FilterDialog';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { Switch } from '@/components/inputs/Switch';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import type { TicketFilter } from '@/store/user/ticketFilter';

import type { TicketKind } from '../TicketKind';

interface Props {
  kind: Pick<TicketKind, 'list' | 'category' | 'opens'>;
  /** What the list is filtered by now. */
  filter: TicketFilter;
  /** Offers to see only what is overdue. */
  asksForOverdue?: boolean;
  onApply: (filter: TicketFilter) => void;
  onClear: () => void;
  onClose: () => void;
}

/** Chooses what a list of requests shows. Nothing changes until it is applied. */
export function TicketFilterDialog({ kind, filter, asksForOverdue, onApply, onClear, onClose }: Props) {
  const [chosen, setChosen] = useState(filter);
  const dispatch = useAppDispatch();
  const choose = (part: Partial<TicketFilter>) => setChosen((others) => ({ ...others, ...part }));
  const { category, stores, from = null, to = null, isExpired = false } = chosen;

  return (
    <FilterDialog
      title={kind.list.filterTitle}
      onApply={() => onApply(chosen)}
      onClear={onClear}
      onClose={onClose}
    >
      <InputDropDown
        value={category?.name}
        placeholder={kind.category.hint}
        onPress={() =>
          dispatch(kind.opens.categories({ onSelected: (picked) => choose({ category: picked }) }))
        }
        onClear={() => choose({ category: null })}
      />
      <InputDropDown
        value={stores.map(({ code }) => code ?? '')}
        placeholder="Chọn cửa hàng"
        onPress={() =>
          dispatch(
            actions.navStoreList({ picked: stores, onSelected: (picked) => choose({ stores: picked }) }),
          )
        }
      />
      {kind.list.filtersByDay ? <DateRange value={{ from, to }} onChange={choose} /> : null}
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
