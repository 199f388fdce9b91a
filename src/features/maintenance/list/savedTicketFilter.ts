import type { FilterBy } from '@/features/tickets/shared/TicketFilterDialog';
import { storage } from '@/platform/storage';
import type { StoreRecord } from '@/store/user/Employee';

import type { TicketDepartment } from '../MaintenanceTicket';

export type MaintainFilter = FilterBy<TicketDepartment>;

export const NO_FILTER: MaintainFilter = { category: null, stores: [] };

/** What the phone keeps of the filter last applied, and whose it is. */
interface SavedTicketFilter {
  employee_id: string;
  storeSelected: readonly StoreRecord[];
  cateSelected?: TicketDepartment | null;
  created_at_greater_than_equal_hotline: string | null;
  created_at_less_than_equal_hotline: string | null;
}

/** Nothing, where the employee has never applied one on this phone. */
export function readFilter(employee_id: string): MaintainFilter | null {
  try {
    const saved = JSON.parse(storage.get('MAINTAIN_FILTER') ?? '') as SavedTicketFilter;
    if (saved.employee_id !== employee_id || !Array.isArray(saved.storeSelected)) return null;
    return {
      category: saved.cateSelected ?? null,
      stores: saved.storeSelected,
      from: saved.created_at_greater_than_equal_hotline,
      to: saved.created_at_less_than_equal_hotline,
    };
  } catch {
    return null;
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
  };
  storage.set({ MAINTAIN_FILTER: JSON.stringify(saved) });
}
