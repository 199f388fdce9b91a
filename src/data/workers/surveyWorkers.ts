import { takeLatest } from 'redux-saga/effects';
import { graphql } from 'relay-runtime';

import type { answerSurveyFormMutation } from '@/__generated__/answerSurveyFormMutation.graphql';
import type { getSurveyQuery } from '@/__generated__/getSurveyQuery.graphql';
import { actions, types } from '@/store/actions';

import { postOperation } from '../graphql/postOperation';
import { resultOf, sendOnce } from '../once/sendOnce';
import { present } from './present';
import { serve } from './serve';

const getSurveyFormList = postOperation<getSurveyQuery>(graphql`
  query getSurveyQuery($id: Int, $code: String) {
    surveyForm(id: $id, code: $code) {
      db_id
      answered
      name
      start_time
      end_time
      description
      created_at
      surveyQuestions {
        type
        max_answer
        min_answer
        max_custom_answer
        max_answer_point
        custom_answer_description
        db_id
        name
        surveyAnswers {
          db_id
          name
        }
      }
    }
  }
`);

const putanswerSurveyForm = postOperation<answerSurveyFormMutation>(graphql`
  mutation answerSurveyFormMutation($survey: Int!, $questions: [SurveyFormAnswerInput!]!) {
    answerSurveyForm(survey: $survey, questions: $questions)
  }
`);

const findSurvey = async ({ id }: { id: number }) =>
  present((await getSurveyFormList({ id })).surveyForm?.[0]);

const sendAnswers = async (answers: answerSurveyFormMutation['variables']) =>
  resultOf(
    await sendOnce({
      name: `answers to survey ${answers.survey}`,
      content: answers.questions,
      send: async () => (await putanswerSurveyForm(answers)).answerSurveyForm || null,
      findDone: async () => (await findSurvey({ id: answers.survey })).answered || null,
    }),
  );

export const surveyWorkers = [
  takeLatest(
    types.SURVEYS_FORM_GETLIST_REQUEST,
    serve({
      call: getSurveyFormList,
      success: ({ surveyForm }) => actions.surveysFormGetListSuccess({ data: surveyForm ?? [] }),
      failure: (data) => actions.surveysFormGetListFailure({ data }),
    }),
  ),
  takeLatest(
    types.SURVEYS_FORM_DETAIL_REQUEST,
    serve({
      call: findSurvey,
      success: (data) => actions.surveysFormDetailSuccess({ data }),
      failure: (data) => actions.surveysFormDetailFailure({ data }),
    }),
  ),
  takeLatest(
    types.SURVEYS_ANSWERS_REQUEST,
    serve({
      call: sendAnswers,
      success: (data, { survey }) => actions.surveysAnswersSuccess({ survey, data }),
      failure: (data, { survey }) => actions.surveysAnswersFailure({ survey, data }),
      denied: ({ survey }) => actions.surveysAnswersFailure({ survey }),
      isBusy: true,
    }),
  ),
  // It may have been answered on another phone, or be over.
  takeLatest(
    types.SURVEYS_ANSWERS_FAILURE,
    serve({
      call: async ({ survey, data: message }: { survey: number; data?: string }) =>
        message === undefined ? null : findSurvey({ id: survey }),
      success: (data) => (data ? actions.surveysFormDetailRenewed({ data }) : []),
      failure: () => [],
    }),
  ),
];
