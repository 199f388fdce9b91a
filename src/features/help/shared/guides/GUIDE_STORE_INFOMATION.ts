import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_STORE_INFOMATION: GuideData = {
  module_name: 'Thông tin CH',
  des_1: 'Bạn xem doanh số và các thông tin khác của cửa hàng.',
  data: [],
};
