import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_DIEM_DANH_DAO_TAO: GuideData = {
  module_name: 'Điểm danh khoá học',
  des_1: 'Bạn điểm danh lúc vào lớp và lúc ra về, rồi đánh giá buổi học.',
  data: [],
};
