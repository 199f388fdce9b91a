import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_PRESCRIPTION_APP: GuideData = {
  module_name: 'Đơn thuốc',
  des_1: 'Bạn lưu đơn thuốc giấy của khách cùng những thuốc đã bán theo đơn.',
  data: [],
};
