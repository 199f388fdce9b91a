import type { RouteExamples, RouteUsers } from '@/navigation/ScreenLoader';

import type { VaccinationRoutes } from './routes';

export const vaccinationExamples: RouteExamples<VaccinationRoutes> = {};

/** Has doses on record. */
export const usedBy: RouteUsers<VaccinationRoutes> = 'pharmacist';
