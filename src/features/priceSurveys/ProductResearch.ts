/** An amount in đồng for one sales unit; 0 or nothing where none was seen. Some come as texts of digits. */
type Amount = number | string | null;

/** What one sales unit of a product costs at one competitor's store. */
export interface ProductResearch {
  uid: string;
  db_id: number;
  product?: {
    name?: string | null;
    sku?: string | null;
    /** The chain's own price. */
    price?: Amount;
    unit_name?: string | null;
    image?: string | null;
  } | null;
  competitor_id?: number | string | null;
  competitor_name?: string | null;
  competitor_price?: Amount;
  competitor_discount_price?: Amount;
  /** The competitor's store. */
  store_id?: number | string | null;
  store_address?: string | null;
  store_name?: string | null;
  sale_status?: number | string | null;
  /** 1 while it can be deleted. */
  can_modify?: number | boolean | null;
}

type Prices = Pick<ProductResearch, 'competitor_price' | 'competitor_discount_price'>;

/** Whether a survey has these prices; 0 is the same as none, and as one that the service leaves out. */
export const holdsPrices = (survey: Prices, wanted: Prices) =>
  Number(survey.competitor_price ?? 0) === Number(wanted.competitor_price ?? 0) &&
  Number(survey.competitor_discount_price ?? 0) === Number(wanted.competitor_discount_price ?? 0);
