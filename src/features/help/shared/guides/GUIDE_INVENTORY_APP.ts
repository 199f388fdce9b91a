import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_INVENTORY_APP: GuideData = {
  module_name: 'Kiểm kê',
  des_1: 'Bạn đếm hàng trên kệ theo từng kỳ kiểm kê và so với số tồn trên hệ thống.',
  data: [],
};
