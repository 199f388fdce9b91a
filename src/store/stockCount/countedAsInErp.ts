import type { CountLine } from './CountLine';

/** Counting starts from what the ERP holds. */
export const countedAsInErp = (line: CountLine): CountLine => ({
  ...line,
  storeCheckInventoryUnits: line.storeCheckInventoryUnits?.map((unit) => ({
    ...unit,
    count_stock_quantity: unit.stock_quantity,
  })),
});
