import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_VISITOR: GuideData = {
  module_name: 'Visitor',
  des_1: 'Bạn đăng ký khách đến làm việc và ghi nhận khi khách ra về.',
  data: [],
};
