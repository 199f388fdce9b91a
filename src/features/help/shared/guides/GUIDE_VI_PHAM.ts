import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_VI_PHAM: GuideData = {
  module_name: 'Vi phạm',
  des_1: 'Bạn ghi nhận vi phạm tại cửa hàng, kèm hình ảnh.',
  data: [],
};
