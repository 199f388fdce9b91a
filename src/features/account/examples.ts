import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { AccountRoutes } from './routes';

export const accountExamples: RouteExamples<AccountRoutes> = {
  StoreList: { onSelected: () => {} },
  StoreListPog: { onSelected: () => {} },
  SearchStoreSimpleScreen: { onSelectStore: () => {} },
  OPT_POPUP_SCREEN: { email: 'lan.nguyen@talvenoria.vn', department_id: 3 },
};
