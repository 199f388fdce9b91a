import { SOLD_OUT } from '@/config/saleStatus';
import { ServiceError } from '@/data/ServiceError';

import { isOtherStore, type PriceDraft } from './PriceDraft';

export type CheckedSurvey = ReturnType<typeof checkDraft>;

/** Gives what both kinds of survey send, or rejects with what is still missing. */
export function checkDraft(
  { units, sale_status, competitor, address, store_name }: PriceDraft,
  isNew: boolean,
) {
  const isSoldOut = sale_status === SOLD_OUT;
  const lacksPrice = !isSoldOut && !units.some(({ price }) => price);
  if (units.length === 0) throw new ServiceError('Bạn phải chọn sản phẩm');
  if (lacksPrice && isNew) throw new ServiceError('Bạn phải nhập giá khảo sát cho sản phẩm');
  if (!address) throw new ServiceError('Bạn phải nhập địa chỉ cửa hàng bạn đang khảo sát');
  if (lacksPrice) throw new ServiceError('Bạn phải nhập giá đối thủ cạnh trạnh');
  if (!competitor) throw new ServiceError('Bạn phải chọn đối thủ cạnh tranh');

  return {
    store: {
      competitor_id: competitor.id,
      store_address: address,
      store_name: isOtherStore(competitor.name) ? store_name : '',
    },
    prices: units.map(({ unit_code = '', price, discountPrice, hasDiscount }) => ({
      unit_code,
      competitor_price: price || (isSoldOut ? 0 : null),
      competitor_discount_price: (hasDiscount && discountPrice) || null,
    })),
    sale_status,
  };
}
