import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_MARKET_PRICE: GuideData = {
  module_name: 'Giá thị trường',
  des_1: 'Bạn ghi lại giá bán của đối thủ cho từng sản phẩm.',
  data: [],
};
