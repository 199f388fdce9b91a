import type { RouteExamples, RouteUsers } from '@/navigation/ScreenLoader';

import type { ResultsRoutes } from './routes';

export const resultsExamples: RouteExamples<ResultsRoutes> = {};

export const usedBy: RouteUsers<ResultsRoutes> = 'pharmacist';
