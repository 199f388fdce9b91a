import { useState } from 'react';

import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { DateRange, type Days } from '@/components/filters/DateRange';
import { FilterScreen } from '@/components/filters/FilterScreen';
import { FilterSection } from '@/components/filters/FilterSection';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { CodeInput } from '@/components/inputs/CodeInput';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import type { CashListFilter } from '@/store/cash/CashCollection';
import { useAppDispatch } from '@/store/hooks';

export interface CashFilterParams {
  /** The filter in force. */
  filter?: CashListFilter | null;
  /** Gets the new one, or null when it was put back. */
  onFilterPress?: (filter: CashListFilter | null) => void;
}

interface Tag {
  value: string;
  label: string;
}

const all: Tag = { value: 'all', label: 'Tất cả' };
const tags: readonly Tag[] = [
  { value: 'new', label: 'Chưa thu' },
  { value: 'collected', label: 'Đã thu' },
  { value: 'canceled', label: 'Đã Huỷ' },
  { value: 'completed', label: 'Hoàn tất' },
];
const everyStatus = ['new', 'canceled', 'completed', 'collected'];

const daysOf = (range: CashListFilter['createdAt']): Days => ({
  from: range?.gte ?? null,
  to: range?.lte ?? null,
});

/** Only a range with both ends counts. */
const rangeOf = ({ from, to }: Days) => (from && to ? { gte: from, lte: to } : undefined);

const choicesOf = (filter: CashListFilter | null | undefined) => ({
  created: daysOf(filter?.createdAt),
  revenue: daysOf(filter?.revenuedAt),
  status: filter?.status ?? [],
  store: filter?.store,
  asmId: filter?.asm_id ?? '',
});

/** Narrows the list of cash orders. */
export function CashCollectionFilterScreen() {
  const { filter, onFilterPress } = useRoute<'COLLECT_ITEM_FILTER_SCREEN'>().params;
  const [choices, setChoices] = useState(() => choicesOf(filter));
  const dispatch = useAppDispatch();
  const choose = (part: Partial<typeof choices>) => setChoices((held) => ({ ...held, ...part }));
  const { created, revenue, status, store, asmId } = choices;

  const isAll = status.length === tags.length;
  const ticked = [...(isAll ? [all] : []), ...tags.filter(({ value }) => status.includes(value))];

  function tick(chosen: readonly Tag[]) {
    const values = chosen.map(({ value }) => value);
    const asksForAll = values.includes(all.value);
    if (asksForAll !== isAll) return choose({ status: asksForAll ? everyStatus : [] });
    const added = values.filter((value) => value !== all.value && !status.includes(value));
    choose({ status: [...status.filter((value) => values.includes(value)), ...added] });
  }

  function apply() {
    const chosen: CashListFilter = {
      createdAt: rangeOf(created),
      revenuedAt: rangeOf(revenue),
      status: status.length > 0 ? [...status] : undefined,
      store,
      asm_id: asmId || undefined,
    };
    onFilterPress?.(JSON.parse(JSON.stringify(chosen)) as CashListFilter);
  }

  return (
    <FilterScreen
      title="Lọc"
      clearText="Thiết lập lại"
      applyText="Áp dụng"
      onApply={apply}
      onClear={() => {
        setChoices(choicesOf(null));
        onFilterPress?.(null);
      }}
    >
      <FilterSection title="Thời gian tạo đơn thu hộ :">
        <DateRange value={created} onChange={(days) => choose({ created: days })} />
      </FilterSection>
      <FilterSection title="Thời gian doanh thu:">
        <DateRange value={revenue} onChange={(days) => choose({ revenue: days })} />
      </FilterSection>
      <InputDropDown
        title="Mã cửa hàng"
        placeholder="Chọn cửa hàng"
        value={store}
        onClear={() => choose({ store: undefined })}
        onPress={() =>
          dispatch(
            actions.navChangeScreen({
              screenName: 'SEARCH_STORE_CASH_SCREEN',
              onSelectStore: ({ code }) => choose({ store: code ?? undefined }),
            }),
          )
        }
      />
      <CodeInput
        title="Mã ASM"
        value={asmId}
        onChangeText={(text) => choose({ asmId: text })}
        inputProps={{ placeholder: 'Mã ASM', keyboardType: 'number-pad' }}
      />
      <FilterSection title="Trạng thái">
        <ChoiceChips
          allText={null}
          options={[all, ...tags]}
          keyOf={({ value }) => value}
          labelOf={({ label }) => label}
          values={ticked}
          onChange={tick}
        />
      </FilterSection>
    </FilterScreen>
  );
}
