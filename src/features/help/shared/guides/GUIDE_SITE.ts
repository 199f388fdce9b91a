import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_SITE: GuideData = {
  module_name: 'Giới thiệu mặt bằng',
  des_1: 'Bạn giới thiệu mặt bằng có thể mở cửa hàng và theo dõi kết quả.',
  data: [],
};
