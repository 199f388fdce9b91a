import type { StoreRecord } from './Employee';

export interface Category {
  db_id: number;
  name: string;
}

type Suffix = '' | '_wh' | '_hotline' | '_reportOOS' | '_cs';
type CategoryField = `cateSelected${Suffix}`;
type StoresField = `storeSelected${Suffix}`;
type StoreIdsField = `store_id${Suffix}`;
type DayField = `created_at_${'greater' | 'less'}_than_equal${Exclude<Suffix, ''>}`;
/** The last day was today when it was chosen: it goes on with the days, or nothing new would ever be listed. */
type UntilTodayField = `is_until_today${Exclude<Suffix, ''>}`;

/** The filters last applied to the five lists of request tickets, as the employee's state keeps them. */
export type ListFilters = Record<CategoryField, Category | null> &
  Record<StoresField, readonly StoreRecord[]> &
  Record<StoreIdsField, readonly number[]> &
  Partial<Record<DayField, string | null>> &
  Partial<Record<UntilTodayField, boolean>> & { isExpired: boolean };

const suffixes = {
  maintenance: '',
  warehouse: '_wh',
  hotline: '_hotline',
  outOfStock: '_reportOOS',
  customerService: '_cs',
} as const satisfies Record<string, Suffix>;

export type TicketKindName = keyof typeof suffixes;

export interface TicketFilter {
  category: Category | null;
  stores: readonly StoreRecord[];
  /** The first and the last day of creation, as YYYY-MM-DD. Maintenance doesn't ask for them. */
  from?: string | null;
  to?: string | null;
  /** Only what is overdue. Only maintenance asks for it. */
  isExpired?: boolean;
}

export const NO_FILTER: TicketFilter = { category: null, stores: [] };

export function filterOf(user: ListFilters, kind: TicketKindName, today?: string): TicketFilter {
  const suffix = suffixes[kind];
  const storeIds = user[`store_id${suffix}`];
  return {
    category: user[`cateSelected${suffix}`],
    // Home keeps the employee's own store among the chosen ones. Only those whose id is saved filter the list.
    stores: user[`storeSelected${suffix}`].filter(({ db_id }) => storeIds.includes(db_id)),
    ...(suffix === ''
      ? { isExpired: user.isExpired }
      : {
          from: user[`created_at_greater_than_equal${suffix}`],
          to: (user[`is_until_today${suffix}`] && today) || user[`created_at_less_than_equal${suffix}`],
        }),
  };
}

/** The fields in which the employee's state keeps a filter. */
export function savedFilter(
  kind: TicketKindName,
  { category, stores, from, to, isExpired = false }: TicketFilter,
  today?: string,
): Partial<ListFilters> {
  const suffix = suffixes[kind];
  return {
    [`cateSelected${suffix}`]: category,
    [`storeSelected${suffix}`]: stores,
    [`store_id${suffix}`]: stores.map(({ db_id }) => db_id),
    ...(suffix === ''
      ? { isExpired }
      : {
          [`created_at_greater_than_equal${suffix}`]: from,
          [`created_at_less_than_equal${suffix}`]: to,
          [`is_until_today${suffix}`]: today !== undefined && to === today,
        }),
  };
}
