/** A product as a store sees it, or the whole chain. */
export interface StoreProduct {
  id: number;
  name?: string | null;
  erp_sku?: string | null;
  images?: readonly string[] | null;
  /** Its place on the shelves. */
  productDisplay?: ShelfPlace | null;
  /** Its place in the storeroom: null for what stands on a shelf, "null" or nothing where nobody knows. */
  warehouse_location_code?: string | null;
  variants?: readonly StoreUnit[] | null;
}

interface ShelfPlace {
  pog_code?: string | null;
  /** The address of the rack's drawing. */
  pog_file?: string | null;
  /** Counted from the top. */
  shelf_row?: number | null;
  /** Counted from the left. */
  shelf_column?: number | null;
  facing?: number | null;
}

/** One way in which a product is sold. */
export interface StoreUnit {
  db_id: number;
  unit?: string | null;
  price?: number | null;
  stock_quantity?: number | null;
  store_stock_quantity?: number | null;
  sale_quantity_in_30_days?: number | null;
  retail_discounts?: readonly Promotion[] | null;
}

export interface Promotion {
  erp_id?: string | null;
  name?: string | null;
  start_time?: string | null;
  end_time?: string | null;
}
