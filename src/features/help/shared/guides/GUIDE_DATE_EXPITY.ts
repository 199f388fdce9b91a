import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_DATE_EXPITY: GuideData = {
  module_name: 'Hàng cận date',
  des_1: 'Bạn ghi lại hàng sắp hết hạn trên kệ để cửa hàng xử lý kịp thời.',
  data: [],
};
