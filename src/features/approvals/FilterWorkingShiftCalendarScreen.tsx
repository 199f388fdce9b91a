import { useState } from 'react';
import { graphql } from 'relay-runtime';

import type { FilterWorkingShiftCalendarScreenQuery } from '@/__generated__/FilterWorkingShiftCalendarScreenQuery.graphql';
import { FilterScreen } from '@/components/filters/FilterScreen';
import { CheckBox } from '@/components/inputs/CheckBox';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { ShiftStatusChips } from '@/features/shifts/shared/ShiftStatusChips';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { ShiftCalendarFilter } from './ShiftCalendarFilter';

const query = graphql`
  query FilterWorkingShiftCalendarScreenQuery {
    storeUserWorkingShiftStatus {
      id
      value
      label
    }
  }
`;

export interface ShiftCalendarFilterParams {
  /** What was chosen last time. */
  filterData?: ShiftCalendarFilter | null;
  /** Given the choice and true, or none and false when it was cleared. The screen has gone back by then. */
  onFilter: (filter: ShiftCalendarFilter | null, isFilter: boolean) => void;
}

/** Narrows a manager's calendar to a status, an employee, a store, or to what waits for a confirmation. */
export function FilterWorkingShiftCalendarScreen() {
  const dispatch = useAppDispatch();
  const { params, goBack } = useRoute<'FilterWorkingShiftCalendarScreen'>();
  const { filterData, onFilter } = params;
  const statuses = useGraphQuery<FilterWorkingShiftCalendarScreenQuery>(query, {}, { force: true });
  const [filter, setFilter] = useState<ShiftCalendarFilter>({
    statusSelected: null,
    employee: null,
    store: null,
    request: 1,
    ...filterData,
  });
  const { statusSelected, employee, store, request } = filter;
  const choose = (choice: ShiftCalendarFilter) => setFilter((chosen) => ({ ...chosen, ...choice }));

  function clear() {
    goBack();
    onFilter(null, false);
  }

  return (
    <FilterScreen onClear={clear} onApply={() => onFilter(filter, true)}>
      <ShiftStatusChips
        query={statuses}
        value={statusSelected}
        onChange={(status) => choose({ statusSelected: status })}
      />
      <InputDropDown
        title="Nhân viên"
        placeholder="Bấm chọn nhân viên"
        value={employee?.name}
        onPress={() =>
          dispatch(
            actions.navSearchEmployeeSimpleScreen({
              onSelectEmployee: (chosen) => choose({ employee: chosen }),
            }),
          )
        }
        onClear={() => choose({ employee: null })}
      />
      <InputDropDown
        title="Cửa hàng"
        placeholder="Chọn cửa hàng"
        value={store?.code}
        onPress={() =>
          dispatch(
            actions.navSearchStoreSimpleScreen({ onSelectStore: (chosen) => choose({ store: chosen }) }),
          )
        }
        onClear={() => choose({ store: null })}
      />
      <CheckBox
        showsLabel
        label="Ca yêu cầu cần duyệt"
        value={request === 1}
        onValueChange={() => choose({ request: request === 1 ? 0 : 1 })}
      />
    </FilterScreen>
  );
}
