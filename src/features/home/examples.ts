import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { HomeRoutes } from './routes';

export const homeExamples: RouteExamples<HomeRoutes> = {
  ListModuleScreen: { updateStore: () => Promise.resolve() },
  SearchModuleScreen: { menuFavorites: [{ type: 4, name: 'Sản phẩm', icon: 'icon_product', width: 54 }] },
};
