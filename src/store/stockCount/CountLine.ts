import type { getStoreCheckInventoryItemMutation } from '@/__generated__/getStoreCheckInventoryItemMutation.graphql';

/** One product of a count, with the quantities of its units. */
export type CountLine = NonNullable<
  getStoreCheckInventoryItemMutation['response']['getStoreCheckInventoryItem']
>;

/** A line that was counted, with its units as they were entered: the service gives back only their sum. */
export interface SavedCountLine extends CountLine {
  readonly count_stock_quantity?: number | null;
  readonly stock_quantity?: number | null;
}

/** Which line to count: one of the store's own count, or one of a given period. */
export type CountLineRequest = { id?: number; sku?: string } & (
  { type?: undefined; store: number } | { type: 'Detail'; check_id: number }
);
