export interface ChecklistTab {
  value: string;
  name: string;
  /** Asks for the tasks of this role only. */
  assign_role?: number;
}

export const STATISTICS = 'thong_ke';

const tabsByPosition: Partial<Record<string, readonly [ChecklistTab, ...ChecklistTab[]]>> = {
  store_manager: [
    { value: 'store_manager', name: 'Store Manager' },
    { value: 'store_of_store_manager', name: 'Store', assign_role: 3 },
  ],
  area_sale_manager: [
    { value: 'area_sale_manager', name: 'ASM' },
    { value: STATISTICS, name: 'Thống kê' },
  ],
};

/** Whose tasks somebody sees, by what the user service calls their position. */
export const tabsOf = (position: string | undefined) =>
  tabsByPosition[position ?? ''] ?? ([{ value: 'store', name: 'Store' }] as const);
