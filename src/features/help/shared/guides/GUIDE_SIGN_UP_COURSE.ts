import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_SIGN_UP_COURSE: GuideData = {
  module_name: 'Đăng ký khoá học',
  des_1: 'Bạn đăng ký lớp học đang mở và theo dõi việc duyệt đăng ký.',
  data: [],
};
