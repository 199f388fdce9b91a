import { useCreateOnce } from '@/navigation/useCreateOnce';

import type { ProductResearch } from '../ProductResearch';
import { CreateProductResearchApi, GetProductsSurveyApi, type NewPriceSurvey } from '../productResearchApi';

/** Saves the prices of one form, once, however often it is sent. */
export const usePriceSurveyCreation = (onCreated: () => void) =>
  useCreateOnce<NewPriceSurvey, Partial<ProductResearch>>({
    name: 'price survey',
    what: 'khảo sát',
    idOf: ({ db_id }) => db_id ?? 0,
    // One form makes several surveys, of which the newest counts.
    loadNewest: async () =>
      (await GetProductsSurveyApi({ page: 1, limit: 20 })).toSorted((one, other) => other.db_id - one.db_id),
    isOwn: ({ product, competitor_id, store_address }, sent) =>
      product?.sku === sent.product_sku &&
      String(competitor_id) === String(sent.competitor_id) &&
      store_address === sent.store_address,
    send: async (survey) => (await CreateProductResearchApi(survey)) ?? {},
    onCreated,
  });
