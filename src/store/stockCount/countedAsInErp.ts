import type { CountLine } from './CountLine';

/** Counting starts from what the ERP holds. It may book more out than came in, but no shelf holds less than nothing. */
export const countedAsInErp = (line: CountLine): CountLine => ({
  ...line,
  storeCheckInventoryUnits: line.storeCheckInventoryUnits?.map((unit) => ({
    ...unit,
    count_stock_quantity: unit.stock_quantity == null ? null : Math.max(unit.stock_quantity, 0),
  })),
});
