import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_MAINTENANCE_APP: GuideData = {
  module_name: 'Bảo trì',
  des_1: 'Bạn báo thiết bị hỏng tại cửa hàng và theo dõi việc sửa chữa cho đến khi xong.',
  data: [],
};
