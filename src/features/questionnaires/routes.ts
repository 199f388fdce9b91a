/*
 * Names the survey routes with their parameters and ties each to its screen, whose module is
 * loaded by a dynamic import when the route's loader is called.
 */
import type { RouteTable } from '@/navigation/ScreenLoader';
import type { SurveyForm } from '@/store/surveys/SurveyForm';

export interface QuestionnaireRoutes {
  SurveysListForm: undefined;
  SurveysDetailForm: Pick<SurveyForm, 'db_id'>;
}

/**
 * Merges these routes into the shared `RouteParams` type.
 */
declare module '@/store/nav/RouteParams' {
  interface RouteParams extends QuestionnaireRoutes {}
}

export const questionnaireRoutes: RouteTable<QuestionnaireRoutes> = {
  SurveysListForm: async () => (await import('./SurveysListForm')).SurveysListForm,
  SurveysDetailForm: async () => (await import('./SurveysDetailForm')).SurveysDetailForm,
};
