/*
 * Gives the title and introduction of the help on clocking in and out at the store.
 */
import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_TIMEKEEPING_APP: GuideData = {
  module_name: 'Chấm công',
  des_1: 'Bạn ghi nhận giờ vào ca và giờ kết thúc ca ngay tại cửa hàng.',
  data: [],
};
