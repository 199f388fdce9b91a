import type { OutcomeRecord } from '../OutcomeRecord';
import type { SurveyForm } from './SurveyForm';

export interface SurveyState {
  error: OutcomeRecord | null;
  isLoading: boolean;
  isRefreshing: boolean;
  /** The list has not been asked for yet. */
  initComponent: boolean;
  data: readonly SurveyForm[];
}
