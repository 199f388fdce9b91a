import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_REFUND_DIFFERENCE: GuideData = {
  module_name: 'Hoàn tiền chênh lệch',
  des_1: 'Bạn xem số tiền chênh lệch giá mà cửa hàng được hoàn, theo tháng và theo tuần.',
  data: [],
};
