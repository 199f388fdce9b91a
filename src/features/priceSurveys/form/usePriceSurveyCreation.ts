import { useRef } from 'react';

import { isAlreadyShown } from '@/data/AlreadyShownError';
import { NoAnswerError } from '@/data/NoAnswerError';
import { isSame } from '@/data/once/isSame';
import { messageOf, ServiceError } from '@/data/ServiceError';
import { useCreateOnce } from '@/navigation/useCreateOnce';

import { holdsPrices, type ProductResearch } from '../ProductResearch';
import { CreateProductResearchApi, GetProductsSurveyApi, type NewPriceSurvey } from '../productResearchApi';
import type { SurveyProduct } from '../product/SurveyProduct';

type Variant = NewPriceSurvey['variants'][number];

const idOf = ({ db_id }: Partial<ProductResearch>) => db_id ?? 0;
const keyOf = (survey: NewPriceSurvey, variant: Variant) => JSON.stringify({ ...survey, variants: variant });

/**
 * Saves the prices of one form, once, however often it is sent. The service makes a survey of each unit's price, and
 * may save some and refuse others: then only the others are sent again.
 */
export function usePriceSurveyCreation({ productVariants }: SurveyProduct, renewList: () => void) {
  /** The prices that were found at the service after a sending that failed. */
  const found = useRef(new Set<string>());
  const isSaved = (survey: NewPriceSurvey) => (variant: Variant) => found.current.has(keyOf(survey, variant));
  const unitOf = ({ unit_code }: Variant) =>
    productVariants?.find((unit) => unit.unit_code === unit_code)?.unit ?? '';

  const create = useCreateOnce<NewPriceSurvey, Partial<ProductResearch>>({
    name: 'price survey',
    what: 'khảo sát',
    idOf,
    loadPage: GetProductsSurveyApi,
    isOwn(one, survey) {
      const { product_sku: sku, competitor_id, store_address, variants } = survey;
      for (const variant of variants) {
        const product = { sku, unit_name: unitOf(variant) };
        if (isSame(one, { product, competitor_id, store_address }) && holdsPrices(one, variant))
          found.current.add(keyOf(survey, variant));
      }
      return variants.every(isSaved(survey));
    },
    async send(survey) {
      const variants = survey.variants.filter((variant) => !isSaved(survey)(variant));
      if (variants.length === 0) return {};
      return CreateProductResearchApi({ ...survey, variants }).catch((error: unknown) => {
        // Who refuses one price may have saved another: that has to be looked up.
        throw isAlreadyShown(error) || error instanceof NoAnswerError
          ? error
          : new NoAnswerError(messageOf(error));
      });
    },
    news: { tell: renewList },
  });

  return async (survey: NewPriceSurvey) => {
    try {
      await create(survey);
    } catch (error) {
      const saved = survey.variants.filter(isSaved(survey));
      if (isAlreadyShown(error) || saved.length === 0) throw error;
      const unsaved = survey.variants.filter((variant) => !saved.includes(variant));
      const [done, left] = [saved, unsaved].map((variants) => variants.map(unitOf).join(', '));
      throw new ServiceError(
        `${messageOf(error)}\nĐã lưu giá: ${done}. Chưa lưu: ${left}. Khi gửi lại, chỉ giá chưa lưu được gửi.`,
      );
    }
  };
}
