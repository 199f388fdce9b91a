import type { CountLine } from '@/store/stockCount/CountLine';

/** The same line with another quantity of one unit. */
export const withCount = (line: CountLine, unitId: number, count: number): CountLine => ({
  ...line,
  storeCheckInventoryUnits: line.storeCheckInventoryUnits?.map((unit) =>
    unit.db_id === unitId ? { ...unit, count_stock_quantity: count } : unit,
  ),
});
