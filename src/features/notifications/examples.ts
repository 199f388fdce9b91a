import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { NotificationRoutes } from './routes';

export const notificationExamples: RouteExamples<NotificationRoutes> = {
  NotificationContentScreen: { title: 'Lịch kiểm kê', body: 'Cửa hàng kiểm kê lúc 21:00 hôm nay.' },
  NotificationWebViewScreen: { title: 'Lịch kiểm kê', html: '<p>Cửa hàng kiểm kê lúc 21:00 hôm nay.</p>' },
};
