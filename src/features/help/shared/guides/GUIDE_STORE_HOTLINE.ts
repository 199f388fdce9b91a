import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_STORE_HOTLINE: GuideData = {
  module_name: 'Store Support Hotline',
  des_1: 'Bạn gửi yêu cầu khi cửa hàng cần hỗ trợ và theo dõi cho đến khi được giải quyết.',
  data: [],
};
