import { isSame } from '@/data/once/isSame';
import type { CompetitorOption } from '@/store/surveys/productSurveySlice';

/** What one sales unit costs at the competitor's. */
export interface UnitPrice {
  unit: string;
  /** The service's name for the unit; only a new survey needs it. */
  unit_code?: string;
  /** The chain's own. */
  chainPrice: number | null;
  price: number | null;
  discountPrice: number | null;
  /** Off, the discount price counts for nothing. */
  hasDiscount: boolean;
}

/** A price survey while it is filled in. */
export interface PriceDraft {
  units: readonly UnitPrice[];
  sale_status: number | undefined;
  competitor: CompetitorOption | null;
  address: string | null;
  store_name: string;
}

/** Stands for whoever isn't among the competitors: the store's own name is asked for. */
export const isOtherStore = (competitor: string | null | undefined) => isSame(competitor, 'Cửa Hàng Khác');

/** Some amounts come as texts of digits; 0 is the same as none. */
export const amountOf = (amount: number | string | null | undefined) => Number(amount) || null;
