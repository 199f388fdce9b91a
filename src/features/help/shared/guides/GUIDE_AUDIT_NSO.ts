import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_AUDIT_NSO: GuideData = {
  module_name: 'Audit NSO',
  des_1: 'Bạn kiểm tra một cửa hàng mới mở theo bảng tiêu chí.',
  data: [],
};
