import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_SCAN_WAREHOUSE: GuideData = {
  module_name: 'Quét nhà kho',
  des_1: 'Bạn quét mã tote khi hàng rời kho và khi tote trở về kho.',
  data: [],
};
