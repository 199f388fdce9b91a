import { STATUS_SET_PRICE } from '@/config/saleStatus';
import { isSame } from '@/data/once/isSame';
import { useRoute } from '@/navigation/useRoute';

import { changeSurvey } from '../changeSurvey';
import type { ProductResearch } from '../ProductResearch';
import type { CheckedSurvey } from './checkDraft';
import { amountOf, type PriceDraft } from './PriceDraft';
import { PriceForm } from './PriceForm';

export interface EditPriceParams {
  item: ProductResearch;
  /** Called when the survey may have changed. */
  onAddNewProduct: () => void;
}

function draftOf({ product, competitor_id, competitor_name, ...survey }: ProductResearch): PriceDraft {
  const discountPrice = amountOf(survey.competitor_discount_price);
  const unit = product && {
    unit: product.unit_name ?? '',
    chainPrice: amountOf(product.price),
    price: amountOf(survey.competitor_price),
    discountPrice,
    hasDiscount: discountPrice !== null,
  };
  return {
    units: unit ? [unit] : [],
    sale_status: STATUS_SET_PRICE.find(({ value }) => String(value) === String(survey.sale_status))?.value,
    competitor: competitor_name && competitor_id ? { id: competitor_id, name: competitor_name } : null,
    address: survey.store_address || null,
    store_name: survey.store_name ?? '',
  };
}

/** Corrects the price of one sales unit at one competitor's store. */
export function EditPriceProductSurveyScreen() {
  const { item, onAddNewProduct } = useRoute<'EditPriceProductSurveyScreen'>().params;

  async function save({ store, prices: [price], sale_status }: CheckedSurvey) {
    await changeSurvey(item, {
      ...store,
      competitor_price: price?.competitor_price ?? null,
      competitor_discount_price: price?.competitor_discount_price ?? null,
      sale_status,
      competitor_store_id: isSame(item.store_address, store.store_address) ? item.store_id : null,
      // After a lost answer the change may be saved, after a refusal the survey may be gone.
    }).finally(onAddNewProduct);
  }

  return <PriceForm isNew={false} product={item.product ?? {}} start={draftOf(item)} send={save} />;
}
