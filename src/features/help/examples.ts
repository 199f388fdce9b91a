import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { HelpRoutes } from './routes';

const question = {
  name: 'Tôi quên kết thúc ca thì làm thế nào?',
  detail: '<p>Bạn báo quản lý.</p>',
  code: 'CA',
};

export const helpExamples: RouteExamples<HelpRoutes> = {
  GUIDE_SCREEN: {
    data: { module_name: 'Chấm công', des_1: 'Bạn ghi nhận giờ vào ca ngay tại cửa hàng.', data: [] },
  },
  FAQ_LIST_SCREEN: { item: { name: 'Chấm công', questions: [question] } },
  FAQ_DETAIL_SCREEN: { item: question },
};
