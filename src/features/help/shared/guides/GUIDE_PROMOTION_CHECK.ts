import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_PROMOTION_CHECK: GuideData = {
  module_name: 'Kiểm tra khuyên mãi',
  des_1: 'Bạn kiểm tra vật phẩm, chương trình khuyến mãi và quà tặng mà cửa hàng được giao.',
  data: [],
};
