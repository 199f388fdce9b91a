import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { HomeRoutes } from './routes';

export const homeExamples: RouteExamples<HomeRoutes> = {
  SearchModuleScreen: { menuFavorites: [{ type: 4, name: 'Sản phẩm', icon: 'icon_product', width: 54 }] },
};
