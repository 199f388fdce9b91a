import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_HISTORY_WORK: GuideData = {
  module_name: 'Lịch làm việc',
  des_1: 'Bạn ghi nhận lúc đến và lúc rời một cửa hàng, và xem lại những lần đã ghi.',
  data: [],
};
