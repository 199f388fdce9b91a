import type { GuideData } from '@/components/frame/GuideData';

export const GUIDE_MANAGER_WORK_TIME: GuideData = {
  module_name: 'Quản lý giờ làm',
  des_1: 'Bạn nhờ quản lý xác nhận ca làm chưa được ghi nhận đủ; quản lý duyệt giờ làm của nhân viên.',
  data: [],
};
