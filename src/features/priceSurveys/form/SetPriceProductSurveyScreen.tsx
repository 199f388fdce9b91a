import { ImageUrlUtils } from '@/components/media/ImageUrlUtils';
import { ON_SALE } from '@/config/saleStatus';
import { useRoute } from '@/navigation/useRoute';
import { useAppSelector } from '@/store/hooks';

import type { SurveyProduct } from '../product/SurveyProduct';
import { amountOf } from './PriceDraft';
import { PriceForm } from './PriceForm';
import { usePriceSurveyCreation } from './usePriceSurveyCreation';

export interface SetPriceParams {
  product: SurveyProduct;
  /** Called when the survey is saved, or may have been. */
  onAddNewProduct: () => void;
}

/** What a product costs at a competitor's, in each of its sales units. */
export function SetPriceProductSurveyScreen() {
  const { product, onAddNewProduct } = useRoute<'SetPriceProductSurveyScreen'>().params;
  const { name, erp_sku, images, productVariants } = product;
  const { competitorSelected, addressSelected } = useAppSelector((state) => state.productSurvey);
  const create = usePriceSurveyCreation(product, onAddNewProduct);

  return (
    <PriceForm
      isNew
      product={{ name, sku: erp_sku, image: ImageUrlUtils.getUrl(images?.[0], '_s') }}
      start={{
        units: (productVariants ?? []).map(({ unit, unit_code, price }) => ({
          unit: unit ?? '',
          unit_code: unit_code ?? '',
          chainPrice: amountOf(price),
          price: null,
          discountPrice: null,
          hasDiscount: false,
        })),
        sale_status: ON_SALE,
        competitor: competitorSelected,
        address: addressSelected,
        store_name: '',
      }}
      send={({ store, prices, sale_status = null }) =>
        create({
          ...store,
          product_sku: erp_sku ?? '',
          sale_status,
          variants: prices.filter(
            ({ competitor_price, competitor_discount_price }) =>
              competitor_price !== null || competitor_discount_price !== null,
          ),
        })
      }
    />
  );
}
