import dayjs from 'dayjs';
import { useState } from 'react';

import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { DateRange } from '@/components/filters/DateRange';
import { FilterScreen } from '@/components/filters/FilterScreen';
import { FilterSection } from '@/components/filters/FilterSection';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { deliveryStatuses, deliveryTypes } from '@/config/deliveryStatus';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { wholeFilter, type DeliveryFilter } from './DeliveryFilter';

export interface DeliveryFilterParams {
  /** The filter in force. */
  filter: DeliveryFilter;
  /** Gets the new one, or null when it was put back. */
  onFilter: (filter: DeliveryFilter | null) => void;
}

const types = deliveryTypes.map(({ value, name }) => ({
  value,
  name: value === 'TF' ? 'TF Nội bộ' : name,
}));

interface Value<Name> {
  value: Name;
  name: string;
}

/** Narrows the drivers' list. */
export function DeliveryManFilterScreen() {
  const { params } = useRoute<'DELIVERY_MAN_FILTER_SCREEN'>();
  const [filter, setFilter] = useState(params.filter);
  const change = (part: Partial<DeliveryFilter>) => setFilter((held) => ({ ...held, ...part }));
  const dispatch = useAppDispatch();

  /** One choice always stays. */
  const chips = <Name extends string>(
    options: readonly Value<Name>[],
    chosen: readonly Name[],
    choose: (names: readonly Name[]) => void,
  ) => (
    <ChoiceChips<Value<Name>>
      allText={null}
      options={options}
      keyOf={({ value }) => value}
      labelOf={({ name }) => name}
      values={options.filter(({ value }) => chosen.includes(value))}
      onChange={(values: readonly Value<Name>[]) => {
        if (values.length > 0)
          choose(options.filter((option) => values.includes(option)).map(({ value }) => value));
      }}
    />
  );

  return (
    <FilterScreen
      title="Lọc"
      clearText="Thiết lập lại"
      applyText="Áp dụng"
      onApply={() => params.onFilter(filter)}
      onClear={() => {
        setFilter(wholeFilter);
        params.onFilter(null);
      }}
    >
      <FilterSection title="Thời gian tạo đơn">
        <DateRange value={filter.days} maxDate={dayjs()} onChange={(days) => change({ days })} />
      </FilterSection>
      <FilterSection title="Mã cửa hàng">
        <InputDropDown
          placeholder="Chọn cửa hàng"
          value={filter.store}
          onPress={() =>
            dispatch(
              actions.navChangeScreen({
                screenName: 'SEARCH_STORE_DELIVERY_SCREEN',
                onSelectStore: ({ code }) => change({ store: code ?? null }),
              }),
            )
          }
        />
      </FilterSection>
      <FilterSection title="Loại đơn">
        {chips(types, filter.types, (chosen) => change({ types: chosen }))}
      </FilterSection>
      <FilterSection title="Trạng thái">
        {chips(deliveryStatuses, filter.statuses, (statuses) => change({ statuses }))}
      </FilterSection>
    </FilterScreen>
  );
}
