import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_TF_TRACKING: GuideData = {
  module_name: 'TF tracking',
  des_1: 'Bạn theo dõi các phiếu chuyển hàng đang trên đường về cửa hàng.',
  data: [],
};
