import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_POSM: GuideData = {
  module_name: 'POSM',
  des_1: 'Bạn quét mã của một vị trí để ghi nhận vật phẩm quảng cáo đã dán hoặc đã gỡ.',
  data: [],
};
