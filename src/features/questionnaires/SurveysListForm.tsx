/*
 * Lists the surveys from `useOpenSurveys` and opens the one that is touched. A survey marked as
 * answered can stay in the list, but touching it only brings up an alert; any other is opened by a
 * navigation action that is handed the survey.
 */
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { PagedList } from '@/components/lists/PagedList';
import { showAlert } from '@/components/utils/alerts';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { alreadyAnswered } from './alreadyAnswered';
import { SurveyRow } from './SurveyRow';
import { useOpenSurveys } from './useOpenSurveys';

/** The questionnaires that are open to the employee. */
export function SurveysListForm() {
  const surveys = useOpenSurveys();
  const dispatch = useAppDispatch();

  return (
    <ScreenFrame title="Khảo sát">
      <PagedList
        source={surveys}
        emptyText="Hiện tại không có khảo sát"
        renderItem={(survey) => (
          <SurveyRow
            survey={survey}
            onPress={() =>
              survey.answered
                ? showAlert('Thông báo', alreadyAnswered)
                : dispatch(actions.navSurveysDetailForm(survey))
            }
          />
        )}
      />
    </ScreenFrame>
  );
}
