import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_STOCK_LOCATION: GuideData = {
  module_name: 'Stock location',
  des_1: 'Bạn kiểm tra sản phẩm có nằm đúng vị trí đã ghi trong kho hay không.',
  data: [],
};
