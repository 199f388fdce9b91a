import { useState } from 'react';
import { graphql } from 'relay-runtime';

import type { CheckListStatusQuery } from '@/__generated__/CheckListStatusQuery.graphql';
import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { DateRange, type Days } from '@/components/filters/DateRange';
import { FilterScreen } from '@/components/filters/FilterScreen';
import { FilterSection } from '@/components/filters/FilterSection';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useRoute } from '@/navigation/useRoute';
import type { RowOf } from '@/store/kit/RowOf';

const query = graphql`
  query CheckListStatusQuery {
    checkListStatus {
      id
      value
      label
    }
  }
`;

export type CheckListStatus = RowOf<CheckListStatusQuery, 'checkListStatus'>;

export interface CheckListFilterParams {
  /** The filter in force. */
  status: CheckListStatus | null;
  days: Days;
  onFilter: (status: CheckListStatus | null, days: Days) => void;
}

/** Narrows the lists of all three tabs. */
export function PosmFilterScreen() {
  const { params, goBack } = useRoute<'POSM_FILTER_SCREEN'>();
  const [status, setStatus] = useState(params.status);
  const [days, setDays] = useState(params.days);
  const statuses = useGraphQuery<CheckListStatusQuery>(query, {}, { force: true });
  const known = statuses.data?.checkListStatus;
  // One that the service has dropped narrows nothing any more. While nobody knows, it stays in force.
  const chosen = known ? known.find(({ value }) => value === status?.value) : status;

  return (
    <FilterScreen
      title="Bộ lọc"
      clearText="Reset"
      applyText="Áp dụng"
      onApply={() => params.onFilter(chosen ?? null, days)}
      onClear={() => {
        goBack();
        params.onFilter(null, { from: null, to: null });
      }}
    >
      <FilterSection title="THEO TRẠNG THÁI" query={statuses}>
        {known ? (
          <ChoiceChips
            options={known}
            keyOf={({ value }) => value}
            labelOf={({ label }) => label}
            value={chosen}
            onChange={setStatus}
          />
        ) : null}
      </FilterSection>
      <FilterSection title="THEO THỜI GIAN">
        <DateRange value={days} onChange={setDays} />
      </FilterSection>
    </FilterScreen>
  );
}
