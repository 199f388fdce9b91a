import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_TAKE_LEAVE_APP: GuideData = {
  module_name: 'Nghỉ phép',
  des_1: 'Bạn xem số ngày phép còn lại, gửi đơn xin nghỉ và theo dõi việc duyệt đơn.',
  data: [],
};
