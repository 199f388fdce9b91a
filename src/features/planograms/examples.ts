import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { PlanogramRoutes } from './routes';

/** It begins with the store where its user works. */
export const usedBy = 'pharmacist';

export const planogramExamples: RouteExamples<PlanogramRoutes> = {};
