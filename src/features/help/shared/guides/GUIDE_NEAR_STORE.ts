import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_NEAR_STORE: GuideData = {
  module_name: 'Tìm cửa hàng gần nhất',
  des_1: 'Bạn tìm những cửa hàng gần nhất còn đủ các sản phẩm khách cần.',
  data: [],
};
