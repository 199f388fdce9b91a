import type { FilterBy } from '@/features/tickets/shared/TicketFilterDialog';
import { keepIfRoom } from '@/platform/keepIfRoom';
import { storage } from '@/platform/storage';
import { today } from '@/platform/useToday';
import type { StoreRecord } from '@/store/user/Employee';

import type { TicketDepartment } from '../MaintenanceTicket';

type AppliedFilter = FilterBy<TicketDepartment>;

/** Without a choice of stores, which is null, the list shows those that the employee looks after. */
export type MaintainFilter = Omit<AppliedFilter, 'stores'> & { stores: AppliedFilter['stores'] | null };

export const NO_FILTER: AppliedFilter = { category: null, stores: [] };
const FIRST_FILTER: MaintainFilter = { category: null, stores: null };

/** What the phone keeps of the filter last applied, and whose it is. */
interface SavedTicketFilter {
  employee_id: string;
  storeSelected: readonly StoreRecord[] | null;
  cateSelected?: TicketDepartment | null;
  created_at_greater_than_equal_hotline: string | null;
  created_at_less_than_equal_hotline: string | null;
  /** The last day was today when it was chosen: it goes on with the days, or nothing new would ever be listed. */
  is_until_today?: boolean;
}

/** The filter with which an employee's list begins. */
export function readFilter(employee_id: string): MaintainFilter {
  try {
    const saved = JSON.parse(storage.get('MAINTAIN_FILTER') ?? '') as SavedTicketFilter;
    const { storeSelected: stores } = saved;
    if (saved.employee_id !== employee_id || (stores !== null && !Array.isArray(stores))) return FIRST_FILTER;
    return {
      category: saved.cateSelected ?? null,
      stores,
      from: saved.created_at_greater_than_equal_hotline,
      to: saved.is_until_today ? today() : saved.created_at_less_than_equal_hotline,
    };
  } catch {
    return FIRST_FILTER;
  }
}

export function saveFilter(
  employee_id: string,
  { category, stores, from = null, to = null }: MaintainFilter,
): void {
  const saved: SavedTicketFilter = {
    employee_id,
    storeSelected: stores,
    cateSelected: category,
    created_at_greater_than_equal_hotline: from,
    created_at_less_than_equal_hotline: to,
    is_until_today: to === today(),
  };
  keepIfRoom({ MAINTAIN_FILTER: JSON.stringify(saved) });
}
