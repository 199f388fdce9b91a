import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_CONFIRM_AUDIT: GuideData = {
  module_name: 'Xác nhận kiểm toán',
  des_1: 'Bạn xác nhận kết quả kiểm kê của từng khu vực trong một kỳ kiểm toán.',
  data: [],
};
