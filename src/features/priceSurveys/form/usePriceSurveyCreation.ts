import { useRef } from 'react';

import { isAlreadyShown } from '@/data/AlreadyShownError';
import { NoAnswerError } from '@/data/NoAnswerError';
import { agrees } from '@/data/once/agrees';
import { isSame } from '@/data/once/isSame';
import { messageOf, ServiceError } from '@/data/ServiceError';
import { useCreateOnce } from '@/navigation/useCreateOnce';

import { priceText } from '../list/priceText';
import { holdsPrices, type ProductResearch } from '../ProductResearch';
import { CreateProductResearchApi, GetProductsSurveyApi, type NewPriceSurvey } from '../productResearchApi';
import type { SurveyProduct } from '../product/SurveyProduct';

type Variant = NewPriceSurvey['variants'][number];
type Survey = Partial<ProductResearch>;

const idOf = ({ db_id }: Survey) => db_id ?? 0;

/**
 * Saves the prices of one form, once, however often it is sent. The service makes a survey of each unit's price, and
 * may save some and refuse others: then only the others are sent again.
 */
export function usePriceSurveyCreation({ productVariants }: SurveyProduct, renewList: () => void) {
  /** What the service has made of this form, as far as it was looked up after a sending that failed. */
  const found = useRef(new Map<number, Survey>());
  const unitOf = ({ unit_code }: Variant) =>
    productVariants?.find((unit) => unit.unit_code === unit_code)?.unit ?? '';

  function holds(one: Survey, survey: NewPriceSurvey, variant: Variant) {
    const { product_sku: sku, competitor_id, store_address, sale_status } = survey;
    // Of a known competitor no name is sent, but the service may know one.
    const store_name = survey.store_name || one.store_name;
    return (
      isSame(one, { product: { sku, unit_name: unitOf(variant) } }) &&
      agrees(one, { competitor_id, store_address, store_name, sale_status }) &&
      holdsPrices(one, variant)
    );
  }
  const unsavedOf = (survey: NewPriceSurvey) =>
    survey.variants.filter(
      (variant) => ![...found.current.values()].some((one) => holds(one, survey, variant)),
    );

  const create = useCreateOnce<NewPriceSurvey, Survey>({
    name: 'price survey',
    what: 'khảo sát',
    idOf,
    loadPage: GetProductsSurveyApi,
    isOwn(one, survey) {
      if (survey.variants.some((variant) => holds(one, survey, variant))) found.current.set(idOf(one), one);
      return unsavedOf(survey).length === 0;
    },
    async send(survey) {
      const variants = unsavedOf(survey);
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
      const saved = [...found.current.values()].sort((one, other) => idOf(one) - idOf(other));
      const unsaved = unsavedOf(survey);
      // Whoever sends all of it once more wants it once more.
      if (unsaved.length === 0) found.current.clear();
      if (isAlreadyShown(error) || saved.length === 0) throw error;
      const left = unsaved.map((variant) => `${unitOf(variant)} ${priceText(variant)}`).join(', ');
      throw new ServiceError(
        [
          messageOf(error),
          `Đã lưu giá: ${saved.map((one) => `${one.product?.unit_name} ${priceText(one)}`).join(', ')}.`,
          left && `Chưa lưu: ${left}. Khi gửi lại, chỉ giá chưa lưu được gửi.`,
        ]
          .filter(Boolean)
          .join('\n'),
      );
    }
  };
}
