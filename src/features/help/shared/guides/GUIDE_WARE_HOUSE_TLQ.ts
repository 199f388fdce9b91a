import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_WARE_HOUSE_TLQ: GuideData = {
  module_name: 'Kho TLQ',
  des_1: 'Bạn báo cho kho khi hàng giao về cửa hàng có vấn đề và theo dõi việc xử lý.',
  data: [],
};
