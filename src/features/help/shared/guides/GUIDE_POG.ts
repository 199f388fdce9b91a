import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_POG: GuideData = {
  module_name: 'POG',
  des_1: 'Bạn xem sơ đồ trưng bày của từng kệ và đánh dấu kệ đã kiểm tra.',
  data: [],
};
