import { useEffect, useEffectEvent } from 'react';

import { idOf, type ListSource } from '@/components/lists/ListSource';
import { useOnChange } from '@/components/utils/useOnChange';
import { storedFailure } from '@/data/storedFailure';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { SurveyForm } from '@/store/surveys/SurveyForm';

/** The list of questionnaires: new at every visit, and after each one that was answered. */
export function useOpenSurveys(): ListSource<SurveyForm> {
  const { initComponent, isLoading, error, data } = useAppSelector((state) => state.survey);
  const outcome = useAppSelector((state) => state.surveyDetail.errorSubmiting);
  const dispatch = useAppDispatch();

  const load = () => dispatch(actions.surveysFormGetListRequest());
  const refresh = () => {
    dispatch(actions.surveysFormGetListRefreshing());
    load();
  };
  const onOpen = useEffectEvent(load);
  useEffect(() => onOpen(), []);
  useOnChange(outcome, (ended) => {
    if (ended?.hasError === false) refresh();
  });

  const isWaiting = initComponent || isLoading;
  return {
    rows: isWaiting || error ? [] : data,
    keyOf: idOf,
    loading: isWaiting ? 'first' : null,
    failure: error?.hasError ? { of: 'first', error: storedFailure(error.message) } : null,
    isLoaded: !isWaiting && !error,
    isWhole: true,
    loadNext: () => {},
    refresh,
    retry: refresh,
  };
}
