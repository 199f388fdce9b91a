/*
 * Offers the statuses that a query lists as chips within a filter section. It keeps no choice
 * itself: the parent owns the value and gets each change.
 */
import type { FilterCheckinWorkingShiftScreenQuery } from '@/__generated__/FilterCheckinWorkingShiftScreenQuery.graphql';
import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { FilterSection } from '@/components/filters/FilterSection';
import type { GraphQuery } from '@/data/graphql/useGraphQuery';
import type { RowOf } from '@/store/kit/RowOf';

/**
 * One row of the query's status list, so the type follows the fields that the query asks for.
 */
export type ShiftStatus = RowOf<FilterCheckinWorkingShiftScreenQuery, 'storeUserWorkingShiftStatus'>;

interface Props {
  /** Lists the statuses. */
  query: GraphQuery<FilterCheckinWorkingShiftScreenQuery['response']>;
  /** None stands for all. */
  value: ShiftStatus | null | undefined;
  /**
   * Reaches the chips by the spread, together with `value`, so both names have to match the props
   * of ChoiceChips.
   */
  onChange: (status: ShiftStatus | null) => void;
}

/** Asks for one of the shift statuses, or all of them. */
export const ShiftStatusChips = ({ query, ...choice }: Props) => (
  <FilterSection title="Trạng thái" query={query}>
    <ChoiceChips
      {...choice}
      options={query.data?.storeUserWorkingShiftStatus ?? []}
      labelOf={({ label }) => label ?? ''}
    />
  </FilterSection>
);
