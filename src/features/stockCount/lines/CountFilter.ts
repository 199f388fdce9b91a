/*
 * Describes the filter of a product list and applies it twice: variablesOf translates it for the
 * query, and showsCounted repeats it on the phone for a product just counted. Both must follow the
 * same rules, or a row would vanish or appear at the next load.
 */
import type { ProductListCheckSumQuery } from '@/__generated__/ProductListCheckSumQuery.graphql';

import type { SkuChoice } from '../shared/SkuFilter';

interface CountStatus {
  id: number;
  status: string;
  value: 'Counted' | 'Not_Count_Yet';
}

/**
 * Lost products are counted ones too, so the id and not the value tells them apart.
 */
const LOST = 0;

export const countStatuses: readonly CountStatus[] = [
  { id: LOST, status: 'Bị mất', value: 'Counted' },
  { id: 1, status: 'Đã kiểm', value: 'Counted' },
  { id: 2, status: 'Chưa kiểm', value: 'Not_Count_Yet' },
];

interface Counter {
  readonly employee_id?: string | null;
  readonly name?: string | null;
}

/** Which products of a period are listed. */
export type CountFilter = SkuChoice<CountStatus, Counter>;

/**
 * Null, or an empty search, means no restriction.
 */
export const NO_FILTER: CountFilter = { sku: '', status: null, day: null, employee: null };

/** The same in the service's words. */
export const variablesOf = ({ sku, status, day, employee }: CountFilter) =>
  ({
    sku: sku.trim(),
    status: status?.value ?? null,
    correct_stock_quantity: status?.id === LOST ? 0 : null,
    check_date: day,
    employee_id: employee?.employee_id ?? null,
  }) satisfies Partial<ProductListCheckSumQuery['variables']>;

/**
 * The day is matched as the start of the time: 2026-11-17 fits 2026-11-17 09:30:00. Under lost, 3
 * counted of 6 stays and 6 of 6 goes.
 */
interface Counted {
  readonly check_time?: string | null;
  readonly count_stock_quantity?: number | null;
  readonly stock_quantity?: number | null;
  readonly user?: Counter | null;
  readonly product?: { readonly erp_sku?: string | null } | null;
}

/** Whether a product that was counted just now still belongs to the list. */
export const showsCounted = (
  { sku, status, day, employee }: CountFilter,
  { check_time, count_stock_quantity, stock_quantity, user, product }: Counted,
) =>
  status?.value !== 'Not_Count_Yet' &&
  (status?.id !== LOST || count_stock_quantity !== stock_quantity) &&
  (!sku.trim() || product?.erp_sku === sku.trim()) &&
  (!day || check_time?.startsWith(day) === true) &&
  (!employee || user?.employee_id === employee.employee_id);
