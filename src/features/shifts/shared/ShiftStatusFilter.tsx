import { useState } from 'react';
import type { GraphQLTaggedNode } from 'relay-runtime';

import type { FilterCheckinWorkingShiftScreenQuery } from '@/__generated__/FilterCheckinWorkingShiftScreenQuery.graphql';
import { useRoute } from '@/navigation/useRoute';
import { FilterScreen } from '@/components/filters/FilterScreen';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';

import { ShiftStatusChips, type ShiftStatus } from './ShiftStatusChips';

export interface ShiftFilter {
  /** None stands for all. */
  statusSelected?: ShiftStatus | null;
}

export interface ShiftFilterParams {
  /** What was chosen last time. */
  filterData?: ShiftFilter | null;
  /** Given the choice and true, or none and false when it was cleared. */
  onFilter: (filter: ShiftFilter | null, isFilter: boolean) => void;
}

/** Asks for one of the shift statuses that the query lists, or all of them. */
export function ShiftStatusFilter({ query }: { query: GraphQLTaggedNode }) {
  const { params, goBack } = useRoute<'FilterCheckinWorkingShiftScreen'>();
  const { filterData, onFilter } = params;
  const statuses = useGraphQuery<FilterCheckinWorkingShiftScreenQuery>(query, {}, { force: true });
  const [statusSelected, setStatusSelected] = useState(filterData?.statusSelected ?? null);

  function clear() {
    goBack();
    onFilter(null, false);
  }

  return (
    <FilterScreen onClear={clear} onApply={() => onFilter({ statusSelected }, true)}>
      <ShiftStatusChips query={statuses} value={statusSelected} onChange={setStatusSelected} />
    </FilterScreen>
  );
}
