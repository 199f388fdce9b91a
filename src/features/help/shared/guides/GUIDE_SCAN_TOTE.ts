import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_SCAN_TOTE: GuideData = {
  module_name: 'Scan tote',
  des_1: 'Bạn quét tote khi giao cho tài xế và khi nhận hàng về cửa hàng.',
  data: [],
};
