import dayjs from 'dayjs';
import { useState } from 'react';

import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { DateRange } from '@/components/filters/DateRange';
import { FilterScreen } from '@/components/filters/FilterScreen';
import { FilterSection } from '@/components/filters/FilterSection';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { slipStatuses } from '@/config/slipStatus';
import { useRoute } from '@/navigation/useRoute';
import { useToday } from '@/platform/useToday';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { SlipFilter } from './SlipFilter';

export interface SlipFilterParams {
  /** The filter in force. */
  filterData?: SlipFilter | null;
  /** Given the choice and true, or none and false when it was cleared. The screen has gone back by then. */
  onFilter: (filter: SlipFilter | null, isFilter: boolean) => void;
}

/** Narrows a list of slips, those that leave a store or those that come to it. */
export function SlipFilterScreen() {
  const { params, goBack } = useRoute<'FilterExportWHScreen' | 'FilterImportWHScreen'>();
  const { filterData, onFilter } = params;
  const [filter, setFilter] = useState<SlipFilter>({
    statusSelected: null,
    start_date: null,
    end_date: null,
    driver: null,
    ...filterData,
  });
  const choose = (choice: Partial<SlipFilter>) => setFilter((chosen) => ({ ...chosen, ...choice }));
  const today = useToday();
  const dispatch = useAppDispatch();

  return (
    <FilterScreen
      onApply={() => onFilter(filter, true)}
      onClear={() => {
        goBack();
        onFilter(null, false);
      }}
    >
      <FilterSection title="Trạng thái">
        <ChoiceChips
          options={slipStatuses}
          labelOf={({ status }) => status}
          value={filter.statusSelected}
          onChange={(statusSelected) => choose({ statusSelected })}
        />
      </FilterSection>
      <FilterSection title="Thời gian">
        <DateRange
          value={{ from: filter.start_date, to: filter.end_date }}
          maxDate={dayjs(today)}
          format="DD-MM-YYYY"
          onChange={({ from, to }) => choose({ start_date: from, end_date: to })}
        />
      </FilterSection>
      <FilterSection title="Tài xế">
        <InputDropDown
          placeholder="Bấm chọn tài xế"
          value={filter.driver?.name}
          onPress={() =>
            dispatch(actions.navSearchAllDirverScreen({ onSelectDriver: (driver) => choose({ driver }) }))
          }
        />
      </FilterSection>
    </FilterScreen>
  );
}
