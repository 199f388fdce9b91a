import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { MaintenanceRoutes } from './routes';

const picker = { onSelected: () => {} };

export const maintenanceExamples: RouteExamples<MaintenanceRoutes> = {
  STORE_MAINTAIN_DETAIL_NEW_SCREEN: { item: { id: 1 } },
  STORE_MAINTAIN_LIST_CATEGORY_NEW_SCREEN: picker,
  STORE_LIST_MAINTAIN_SCREEN: picker,
};
