import type { getStoreCheckInventoryItemMutation } from '@/__generated__/getStoreCheckInventoryItemMutation.graphql';

/** One product of a count, with the quantities of its units. */
export type CountLine = NonNullable<
  getStoreCheckInventoryItemMutation['response']['getStoreCheckInventoryItem']
>;

/** A line as the service gives it back after it was counted. */
export interface SavedCountLine {
  db_id: number;
  count_stock_quantity?: number | null;
}

/** Which line to count: one of the store's own count, or one of a given period. */
export type CountLineRequest = { id?: number; sku?: string } & (
  { type?: undefined; store: number } | { type: 'Detail'; check_id: number }
);
