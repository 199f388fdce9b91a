import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_REPORT: GuideData = {
  module_name: 'Báo cáo',
  des_1: 'Bạn xem và tìm các báo cáo kinh doanh ngay trong ứng dụng.',
  data: [],
};
