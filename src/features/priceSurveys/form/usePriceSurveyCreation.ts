import { isSameWriting } from '@/data/isSameWriting';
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
    isOwn: ({ product, competitor_id, store_address, ...prices }, sent) =>
      product?.sku === sent.product_sku &&
      String(competitor_id) === String(sent.competitor_id) &&
      isSameWriting(store_address, sent.store_address) &&
      sent.variants.some((variant) => holdsPrices(prices, variant)),
    send: CreateProductResearchApi,
    news: { tell: renewList },
  });
