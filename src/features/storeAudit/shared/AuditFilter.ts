import dayjs from 'dayjs';

import type { SkuChoice } from '@/features/stockCount/shared/SkuFilter';

interface Employee {
  readonly db_id?: number | null;
  readonly employee_id?: string | null;
  readonly name?: string | null;
}

/** How the service narrows the products of an audit: `id` is its `filter_mode`. */
interface AuditMode {
  id: number;
  status: string;
}

interface ProductGroup {
  id: number;
  name: string;
}

/** What a list of the audit's products is narrowed to. */
export interface AuditFilter extends SkuChoice<AuditMode, Employee> {
  /** Only where the list tells the minimum audit from the whole. */
  group?: ProductGroup;
}

export const [DIFFERENT, APPROVED_ONES, UNCOUNTED, COUNTED_ONES]: readonly [
  AuditMode,
  AuditMode,
  AuditMode,
  AuditMode,
] = [
  { id: 1, status: 'Chênh lệch' },
  { id: 2, status: 'Đã duyệt' },
  { id: 3, status: 'Chưa kiểm' },
  { id: 4, status: 'Đã kiểm' },
];

export const [ALL_PRODUCTS, REQUIRED_PRODUCTS]: readonly [ProductGroup, ProductGroup] = [
  { id: 1, name: 'Sp kiểm kê tổng' },
  { id: 2, name: 'Sp kiểm kê tối thiểu' },
];

export const NO_FILTER: AuditFilter = { sku: '', status: null, day: null, employee: null };

/** The filter as every list's query takes it. */
export const filterVariables = ({ sku, status, day, employee }: AuditFilter) => ({
  filter_mode: status?.id ?? 0,
  search_keyword: sku,
  audit_time_from: day,
  audit_time_to: day && dayjs(day).add(1, 'day').format('YYYY-MM-DD'),
  audit_user: employee?.db_id ?? null,
});
