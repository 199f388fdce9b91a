import { isSame } from '@/data/once/isSame';
import { useCreateOnce } from '@/navigation/useCreateOnce';

import { holdsPrices, type ProductResearch } from '../ProductResearch';
import { CreateProductResearchApi, GetProductsSurveyApi, type NewPriceSurvey } from '../productResearchApi';

const idOf = ({ db_id }: Partial<ProductResearch>) => db_id ?? 0;

/** Saves the prices of one form, once, however often it is sent. */
export const usePriceSurveyCreation = (renewList: () => void) =>
  useCreateOnce<NewPriceSurvey, Partial<ProductResearch>>({
    name: 'price survey',
    what: 'khảo sát',
    idOf,
    // One form makes several surveys, of which the newest counts.
    loadPage: GetProductsSurveyApi,
    isOwn: (survey, { product_sku: sku, competitor_id, store_address, variants }) =>
      isSame(survey, { product: { sku }, competitor_id, store_address }) &&
      variants.some((variant) => holdsPrices(survey, variant)),
    send: CreateProductResearchApi,
    news: { tell: renewList },
  });
