/*
 * Supplies sample parameters for the questionnaire route that needs them.
 */
import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { QuestionnaireRoutes } from './routes';

export const usedBy = 'pharmacist';

export const questionnaireExamples: RouteExamples<QuestionnaireRoutes> = {
  SurveysDetailForm: { db_id: 1 },
};
