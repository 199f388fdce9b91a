import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_ASM_QAQC: GuideData = {
  module_name: 'ASM QAQC',
  des_1: 'Bạn kiểm tra chất lượng cửa hàng theo bảng tiêu chí dành cho quản lý vùng.',
  data: [],
};
