import { waitFor } from '@testing-library/react-native';

import { actions } from '@/store/actions';
import { readSavedState } from '@/store/persistence';
import { answersToSend } from '@/store/surveys/AnsweredQuestion';

import { createAppStore } from '../createAppStore';
import { withBackend } from '../../../jest/withBackend';

const context = withBackend();

async function openSurvey() {
  const store = createAppStore();
  const detail = () => store.getState().surveyDetail;
  store.dispatch(actions.surveysFormDetailRequest({ id: 1 }));
  await waitFor(() => expect(detail().data?.db_id).toBe(1));
  const [only, many, , text] = detail().surveyQuestions.map(({ db_id }) => db_id) as [
    number,
    number,
    number,
    number,
  ];

  const answer = (change: Parameters<typeof actions.surveysFormDetailOnValueChange>[0]) =>
    store.dispatch(actions.surveysFormDetailOnValueChange(change));
  const send = () => store.dispatch(actions.surveysAnswersRequest({ survey: 1, questions: toSend() }));
  const toSend = () => answersToSend(detail().surveyQuestions);
  answer({ question_id: only, answer_id: 1, isChecked: true });
  return { ...store, detail, only, many, text, answer, send, toSend };
}

test('answers go out as they were given last', async () => {
  const { only, many, text, answer, toSend } = await openSurvey();
  answer({ question_id: only, answer_id: 2, isChecked: true });
  answer({ question_id: many, answer_id: 4, isChecked: true });
  answer({ question_id: many, answer_id: 5, isChecked: true });
  answer({ question_id: many, index: 1, text: 'Thêm cây xanh' });
  answer({ question_id: many, index: 0, text: 'Máy lọc nước' });
  answer({ question_id: many, index: 0, text: '' });
  answer({ question_id: 3, answer_id: 9, value: 5 });
  answer({ question_id: text, text: 'Cảm ơn' });

  expect(toSend()).toEqual([
    { question_id: only, answers: [{ answer_id: 2 }], custom_answers: [] },
    {
      question_id: many,
      answers: [{ answer_id: 4 }, { answer_id: 5 }],
      custom_answers: ['', 'Thêm cây xanh'],
    },
    {
      question_id: 3,
      answers: [
        { answer_id: 8, point: 1 },
        { answer_id: 9, point: 5 },
        { answer_id: 10, point: 1 },
      ],
      custom_answers: [],
    },
    { question_id: text, answers: [], custom_answers: ['Cảm ơn'] },
  ]);
});

test('who answers twice is told so', async () => {
  const { detail, send } = await openSurvey();
  send();
  await waitFor(() =>
    expect(detail()).toMatchObject({ isSubmiting: false, errorSubmiting: { hasError: false } }),
  );
  send();
  await waitFor(() =>
    expect(detail().errorSubmiting).toEqual({
      db_id: 1,
      hasError: true,
      message: 'Bạn đã thực hiện khảo sát này trước đó',
    }),
  );
});

test('answers that arrived, though nobody heard so, count as sent', async () => {
  const { detail, send } = await openSurvey();
  context.backend.fail('answerSurveyFormMutation', 'lost', 1);
  send();
  await waitFor(() =>
    expect(detail()).toMatchObject({ isSubmiting: false, errorSubmiting: { hasError: false } }),
  );
});

test.each([[401], [403]] as const)('after a %s nothing lies over the form but the dialog', async (status) => {
  const { getState, detail, send } = await openSurvey();
  context.backend.fail('answerSurveyFormMutation', status);
  send();
  await waitFor(() => expect(getState().app.error?.buttons?.[0]?.status).toBe(status));
  expect(detail()).toMatchObject({ isSubmiting: false, errorSubmiting: null });
});

const isOnItsWay = () =>
  waitFor(() => expect(context.backend.calls('answerSurveyFormMutation')).toHaveLength(1));

test('answers that a sign-out cut short do not lock the next questionnaire', async () => {
  context.backend.fail('answerSurveyFormMutation', 'slow');
  const { dispatch, detail, send } = await openSurvey();
  send();
  await isOnItsWay();
  dispatch(actions.removeUser());
  dispatch(actions.surveysFormDetailRequest({ id: 2 }));
  expect(detail().isSubmiting).toBe(false);
});

test('an app that ended while it sent does not start under the sending layer', async () => {
  context.backend.fail('answerSurveyFormMutation', 'slow');
  const { detail, send, flush } = await openSurvey();
  send();
  await isOnItsWay();
  expect(detail().isSubmiting).toBe(true);
  flush();
  expect(readSavedState().surveyDetail).toMatchObject({ isSubmiting: false, data: { db_id: 1 } });
});

test('a questionnaire that is gone is a failed load', async () => {
  const { dispatch, detail } = await openSurvey();
  dispatch(actions.surveysFormDetailRequest({ id: 99 }));
  await waitFor(() => expect(detail().error).toMatchObject({ hasError: true }));
});
