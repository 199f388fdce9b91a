/*
 * Holds the example parameters of the competitor screens, of which there are none.
 */
import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { CompetitorRoutes } from './routes';

export const competitorExamples: RouteExamples<CompetitorRoutes> = {};
