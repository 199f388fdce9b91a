import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_BI_REQUEST: GuideData = {
  module_name: 'Bi request',
  des_1: 'Bạn gửi yêu cầu làm báo cáo mới và theo dõi việc thực hiện.',
  data: [],
};
