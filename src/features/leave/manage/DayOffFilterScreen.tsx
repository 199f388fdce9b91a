/*
 * Lets a manager edit the filter of the leave list in local state and hands it back on apply,
 * through the callBack of the route's params. The fields start from the filter in force. Statuses
 * are kept as whole options while the screen is open, as the chips work with those, and become
 * names again in apply.
 */
import { useState } from 'react';

import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { DateRange, type Days } from '@/components/filters/DateRange';
import { FilterScreen } from '@/components/filters/FilterScreen';
import { FilterSection } from '@/components/filters/FilterSection';
import { InputTitle } from '@/components/inputs/InputTitle';
import { leaveStatuses, verifyStatuses } from '@/config/leaveStatus';
import { useRoute } from '@/navigation/useRoute';

import type { LeaveFilter } from './LeaveFilter';

export interface DayOffFilterParams {
  /** The filter in force. */
  dataFilter?: LeaveFilter | null;
  /**
   * Gets all five fields at once, so the result can replace the former filter as a whole.
   */
  callBack: (filter: LeaveFilter) => void;
}

const noDays: Days = { from: null, to: null };

/** Narrows the managers' list. It opens with the whole filter in force, so none of that is lost unseen. */
export function DayOffFilterScreen() {
  const { dataFilter, callBack } = useRoute<'DayOffFilterScreen'>().params;
  // The params give just the first value; useState ignores them on later renders, so edits aren't
  // overwritten.
  const [employee, setEmployee] = useState(dataFilter?.employee_id_like ?? '');
  // The filter holds a name but the chips need the option itself, hence the search. No filter, or
  // a name that isn't among the options, gives null, which means no choice.
  const [status, setStatus] = useState(
    () => leaveStatuses.find(({ name }) => name === dataFilter?.status) ?? null,
  );
  const [verifyStatus, setVerifyStatus] = useState(
    () => verifyStatuses.find(({ name }) => name === dataFilter?.verify_status) ?? null,
  );
  const [days, setDays] = useState<Days>({
    from: dataFilter?.date_off_greater_than_equal ?? null,
    to: dataFilter?.date_off_less_than_equal ?? null,
  });

  // Empties the fields instead of going back to the filter in force, so clearing and then applying
  // lifts the filter altogether. Nothing is reported from here.
  function clear() {
    setEmployee('');
    setStatus(null);
    setVerifyStatus(null);
    setDays(noDays);
  }

  // Turns the state back into the service's variables: options shrink to their names, and from and
  // to become the lower and upper bound. An unset choice or day goes out as null.
  const apply = () =>
    callBack({
      employee_id_like: employee,
      status: status?.name ?? null,
      verify_status: verifyStatus?.name ?? null,
      date_off_greater_than_equal: days.from,
      date_off_less_than_equal: days.to,
    });

  return (
    <FilterScreen onClear={clear} onApply={apply}>
      <FilterSection title="Mã nhân viên">
        <InputTitle
          value={employee}
          onChangeText={setEmployee}
          inputProps={{ placeholder: 'Ví dụ: 100234', accessibilityLabel: 'Mã nhân viên' }}
        />
      </FilterSection>
      <FilterSection title="Trạng thái">
        <ChoiceChips
          options={leaveStatuses}
          keyOf={({ name }) => name}
          labelOf={({ label }) => label}
          value={status}
          onChange={setStatus}
        />
      </FilterSection>
      <FilterSection title="Trạng thái xác thực">
        <ChoiceChips
          options={verifyStatuses}
          keyOf={({ name }) => name}
          labelOf={({ label }) => label}
          value={verifyStatus}
          onChange={setVerifyStatus}
        />
      </FilterSection>
      <FilterSection title="Thời gian">
        <DateRange format="DD-MM-YYYY" value={days} onChange={setDays} />
      </FilterSection>
    </FilterScreen>
  );
}
