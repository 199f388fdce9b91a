import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_PRODUCT_APP: GuideData = {
  module_name: 'Sản phẩm',
  des_1: 'Bạn quét mã hoặc nhập mã để xem giá, tồn kho và khuyến mãi của một sản phẩm.',
  data: [],
};
