import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { PosmChecklistRoutes } from './routes';

export const usedBy = 'pharmacist';

export const posmChecklistExamples: RouteExamples<PosmChecklistRoutes> = {
  POSM_DETAIL_SCREEN: { item: { db_id: 5000, name: 'POSM đợt 23/12 - Tết 12/2026', type: 'POSM' } },
  POSM_RECEIVE_SCREEN: { item: { db_id: 1, status_id: 1, item_info: { name: 'Poster A1' } } },
  POSM_FILTER_SCREEN: { status: null, days: { from: null, to: null }, onFilter: () => {} },
};
