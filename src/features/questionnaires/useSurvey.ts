/*
 * Ties a survey page to the `surveyDetail` state: requests the survey on mount, dispatches changes
 * and the finished answers, and reacts to the outcome of sending. That state is shared between
 * surveys, so data and outcome are both compared with `db_id` before they count as this page's
 * own.
 */
import { useEffect, useEffectEvent } from 'react';

import { useOnChange } from '@/components/utils/useOnChange';
import { useStoredFailure } from '@/data/storedFailure';
import { useOverlay } from '@/navigation/useOverlay';
import { useChosen } from '@/navigation/useReturn';
import { useRoute } from '@/navigation/useRoute';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { answersToSend, isBegun, type AnswerChange } from '@/store/surveys/AnsweredQuestion';

/** One questionnaire with the answers given so far. Its form closes when they have been sent. */
export function useSurvey(db_id: number) {
  const detail = useAppSelector((state) => state.surveyDetail);
  const dispatch = useAppDispatch();
  const { goBack } = useRoute<'SurveysDetailForm'>();
  const { tell, notice } = useOverlay();
  useChosen(detail.surveyQuestions.some(isBegun));
  const whenOnTop = useWhenOnTop();

  const load = () => dispatch(actions.surveysFormDetailRequest({ id: db_id }));
  const onOpen = useEffectEvent(load);
  useEffect(() => onOpen(), []);

  useOnChange(detail.errorSubmiting, (outcome) => {
    // The outcome of another survey must neither close this form nor show its message here.
    if (outcome?.db_id !== db_id) return;
    if (outcome.hasError) {
      tell({ message: outcome.message });
      return;
    }
    notice('Gửi thành công');
    whenOnTop(goBack);
  });

  const error = useStoredFailure(detail.error, load);
  // Until its own load has ended, the store still holds the questionnaire that was opened before.
  const isOwn = detail.data?.db_id === db_id && !detail.isLoading && !detail.error;
  // `query.data` and `questions` are passed on as stored and may belong to another survey; they
  // count only where `survey` is set. Until then, and without an error, the query reports that it
  // is loading.
  return {
    query: {
      data: detail.data,
      isLoading: !isOwn && !detail.error,
      error,
      reload: load,
    },
    survey: isOwn ? detail.data : null,
    questions: detail.surveyQuestions,
    answer: (change: AnswerChange) => dispatch(actions.surveysFormDetailOnValueChange(change)),
    send: () =>
      dispatch(
        actions.surveysAnswersRequest({ survey: db_id, questions: answersToSend(detail.surveyQuestions) }),
      ),
  };
}
