/*
 * Loads the survey list into the store on mount and turns the stored state into what a paged list
 * takes. It also watches the outcome of sending in `surveyDetail` and refreshes the list after a
 * success.
 */
import { useEffect, useEffectEvent } from 'react';

import { listOfQuery } from '@/components/lists/listOfQuery';
import { useOnChange } from '@/components/utils/useOnChange';
import { useStoredFailure } from '@/data/storedFailure';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** The list of questionnaires: new at every visit, and after each one that was answered. */
export function useOpenSurveys() {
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
    // Compared with `false` because a missing outcome gives undefined, which is no success.
    if (ended?.hasError === false) refresh();
  });

  const failure = useStoredFailure(error, refresh);
  const isWaiting = initComponent || isLoading;
  // Rows are held back during a load and after an error, so former ones don't pass for current.
  const rows = isWaiting || error ? undefined : data;
  return listOfQuery({ data: rows, isLoading: isWaiting, error: failure, reload: refresh }, rows);
}
