import { merchandiseClient } from '@/data/rest/clients';
import { recordsOf } from '@/data/rest/recordsOf';
import { restResult, saysCode200 } from '@/data/rest/restResult';
import type { CompetitorOption } from '@/store/surveys/productSurveySlice';

import type { ProductResearch } from './ProductResearch';

interface Prices {
  competitor_price: number | null;
  competitor_discount_price: number | null;
}

interface CompetitorStore {
  competitor_id: CompetitorOption['id'];
  store_address: string;
  store_name: string;
}

/** The prices of one product at one competitor's store. */
export interface NewPriceSurvey extends CompetitorStore {
  product_sku: string;
  sale_status: number | null;
  variants: readonly (Prices & { unit_code: string })[];
}

export interface PriceSurveyChanges extends CompetitorStore, Prices {
  /** Left out, it stays as it was. */
  sale_status?: number;
  /** The store that the service knows already. */
  competitor_store_id: ProductResearch['store_id'];
}

/** What the employee has surveyed, in pages from 1. */
export const GetProductsSurveyApi = (variables: { page: number; limit: number }) =>
  recordsOf<ProductResearch>(merchandiseClient.get({ query: '/product-research/employees', variables }));

export const GetCompetitionApi = () =>
  recordsOf<CompetitorOption>(
    merchandiseClient.get({ query: '/competitors/options', variables: { status: 1 } }),
  );

export const CreateProductResearchApi = async (variables: NewPriceSurvey) =>
  (
    await restResult<ProductResearch>(
      merchandiseClient.post({ query: '/product-research', variables }),
      saysCode200,
    )
  ).record;

export const UpdateProductResearchApi = (uid: string, variables: PriceSurveyChanges) =>
  restResult<ProductResearch>(
    merchandiseClient.put({ query: `/product-research/${uid}`, variables }),
    saysCode200,
  );
