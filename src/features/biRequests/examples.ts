/*
 * Opens the detail by db_id alone, since its status is optional.
 */
import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { BiRequestRoutes } from './routes';

export const biRequestExamples: RouteExamples<BiRequestRoutes> = {
  BI_DETAIL_REQUEST_SCREEN: { db_id: 1 },
};
