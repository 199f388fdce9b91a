import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_STAMPS_TO_GIFS: GuideData = {
  module_name: 'Tích tem đồi quà',
  des_1: 'Bạn đổi tem khách đã tích lũy lấy quà tặng.',
  data: [],
};
