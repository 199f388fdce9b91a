import type { SearchEmployeeSimpleScreenQuery } from '@/__generated__/SearchEmployeeSimpleScreenQuery.graphql';
import type { ShiftFilter } from '@/features/shifts/shared/ShiftStatusFilter';
import type { RowOf } from '@/store/kit/RowOf';
import type { StoreRecord } from '@/store/user/Employee';

export type FoundEmployee = RowOf<SearchEmployeeSimpleScreenQuery, 'appUser'>;

/** Which shifts of the staff a manager looks at. */
export interface ShiftCalendarFilter extends ShiftFilter {
  employee?: FoundEmployee | null;
  store?: StoreRecord | null;
  /** 1: only those whose employee waits for a confirmation. */
  request?: 0 | 1;
}

/** The filter as the service takes it. A cleared one still asks for what waits. */
export const variablesOf = ({ statusSelected, employee, store, request }: ShiftCalendarFilter) => ({
  status: statusSelected?.value ?? null,
  employee_id: employee?.db_id ?? null,
  store_id: store?.db_id ?? null,
  requesting: request ?? 1,
});
