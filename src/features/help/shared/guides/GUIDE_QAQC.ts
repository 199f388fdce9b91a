import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_QAQC: GuideData = {
  module_name: 'QAQC',
  des_1: 'Bạn kiểm tra chất lượng cửa hàng theo bảng tiêu chí và xem lại những lần đã kiểm tra.',
  data: [],
};
