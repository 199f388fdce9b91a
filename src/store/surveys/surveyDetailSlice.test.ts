import { actions } from '../actions';
import { surveyDetailReducer } from './surveyDetailSlice';
import type { SurveyForm } from './SurveyForm';

test('a question that is asked in another way by now loses its answer, and no other does', () => {
  const survey = (...names: string[]) =>
    ({ db_id: 8, surveyQuestions: names.map((name, index) => ({ db_id: index, name, type: 2 })) }) as never;
  const open = (data: SurveyForm) => actions.surveysFormDetailSuccess({ data });
  const answer = (question_id: number, text: string) =>
    actions.surveysFormDetailOnValueChange({ question_id, text });
  const { surveyQuestions } = [
    open(survey('Ca nào tốt?', 'Cần thêm gì?')),
    answer(0, 'Sáng'),
    answer(1, 'Quạt'),
    open(survey('Ca nào mệt?', 'Cần thêm gì?')),
  ].reduce(surveyDetailReducer, surveyDetailReducer(undefined));
  expect(surveyQuestions).toMatchObject([
    { name: 'Ca nào mệt?', custom_answers: [] },
    { custom_answers: ['Quạt'] },
  ]);
});
