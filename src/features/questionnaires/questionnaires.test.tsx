/*
 * Plays the survey list and the survey page against the test backend, from the touch on a row to
 * the variables that reach `answerSurveyFormMutation`. The tests cover lost answers, refusals,
 * text kept across visits and a restart, a survey answered elsewhere in the meantime, and failed
 * loads. Where the content matters, the recorded variables are compared, as they show what was
 * really sent.
 */
import { act, screen, waitFor } from '@testing-library/react-native';

import { createAppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';

import { openScreen } from '../../../jest/openScreen';
import { leaveAndReturn } from '../../../jest/phone';
import { setToday } from '../../../jest/setToday';
import { withBackend } from '../../../jest/withBackend';

// Puts real timers back, so that a test with a set time can't affect the next one.
afterEach(() => jest.useRealTimers());
const current = withBackend();

/**
 * What each recorded answer mutation carried, with the latest at the end.
 */
const sent = () => current.backend.calls('answerSurveyFormMutation').map(({ variables }) => variables);

test('a questionnaire is answered once, though the answer gets lost, and then refuses to open', async () => {
  const app = await openScreen('SurveysListForm');
  await app.tap('Môi trường làm việc tại cửa hàng');
  await app.tap('Ca sáng');
  // Question 1 takes a single answer, so this replaces "Ca sáng" and answer 3 alone is sent.
  await app.tap('Ca xoay');
  await app.see(/Chọn 3 phương án/);
  await app.tap('Quạt quầy thu ngân');
  // The first box stays empty and is sent as an empty string, which keeps this text in second
  // place.
  await app.type('Câu 2: Ý kiến khác 2', 'Cây xanh');
  await app.tap('An toàn: 1 điểm');
  await app.tap('4');
  await app.see('An toàn: 4 điểm');
  await app.type('Câu 4: Câu trả lời', 'Cảm ơn');
  // The answer is lost once, yet the form ends with success and a single call is recorded.
  current.backend.fail('answerSurveyFormMutation', 'lost', 1);
  await app.tap('Gửi khảo sát');

  await app.see('Gửi thành công');
  await app.tap('OK');
  expect(app.openRoutes().at(-1)).toBe('SurveysListForm');
  // Ratings nobody touched go out with the 1 point they were shown with; the touched one carries
  // 4.
  expect(sent()).toEqual([
    {
      survey: 1,
      questions: [
        { question_id: 1, answers: [{ answer_id: 3 }], custom_answers: [] },
        { question_id: 2, answers: [{ answer_id: 5 }], custom_answers: ['', 'Cây xanh'] },
        {
          question_id: 3,
          answers: [
            { answer_id: 8, point: 1 },
            { answer_id: 9, point: 4 },
            { answer_id: 10, point: 1 },
          ],
          custom_answers: [],
        },
        { question_id: 4, answers: [], custom_answers: ['Cảm ơn'] },
      ],
    },
  ]);

  await app.tap('Môi trường làm việc tại cửa hàng');
  await app.see('Bạn đã thực hiện khảo sát này trước đó');
  expect(app.openRoutes().at(-1)).toBe('SurveysListForm');
});

test('what was answered outlives a refusal, and leaving the form', async () => {
  const app = await openScreen('SurveysListForm');
  await app.tap('Môi trường làm việc tại cửa hàng');
  await app.type('Câu 4: Câu trả lời', 'Cảm ơn');
  await app.tap('Gửi khảo sát');
  // Text for question 4 is not enough; one choice in question 1, made after coming back, is what
  // gets the survey through.
  await app.see(/vui lòng chọn ít nhất 1 phương án/);
  await app.tap('Đóng');
  await app.goBack();

  await app.tap('Môi trường làm việc tại cửa hàng');
  await app.tap('Ca sáng');
  await app.tap('Gửi khảo sát');
  await app.see('Gửi thành công');
  expect(sent().at(-1)).toMatchObject({
    questions: [{ answers: [{ answer_id: 1 }] }, {}, {}, { custom_answers: ['Cảm ơn'] }],
  });
});

test('what was answered stays in sight when the phone comes out of a pocket without a network', async () => {
  setToday('2026-03-04T09:00:00+07:00');
  const app = await openScreen('SurveysDetailForm', { db_id: 1 });
  await app.type('Câu 4: Câu trả lời', 'Cảm ơn');
  // Goes offline before the app returns an hour later, so a load started on return fails and must
  // not clear the text.
  current.backend.fail('*', 'offline');
  await leaveAndReturn(() => setToday('2026-03-04T10:00:00+07:00'));
  // Leaves such a load time to fail; a check made at once could pass too early.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(screen.getByLabelText('Câu 4: Câu trả lời').props.value).toBe('Cảm ơn');
});

test('what was answered waits while another questionnaire is opened, also after a restart', async () => {
  const app = await openScreen('SurveysListForm');
  await app.tap('Môi trường làm việc tại cửa hàng');
  await app.type('Câu 4: Câu trả lời', 'Cảm ơn');
  await app.goBack();
  await app.tap('Đào tạo sản phẩm mới');
  // Begins a second survey, whose answers would replace the first ones if just one set were kept.
  await app.tap('Thành phần');
  await app.goBack();
  // Saves the store before the screen is unmounted, so that the next `openScreen` can start from
  // what was written.
  app.store.flush();
  screen.unmount();

  const later = await openScreen('SurveysListForm');
  await later.tap('Môi trường làm việc tại cửa hàng');
  await later.see('Câu 4: Câu trả lời');
  expect(screen.getByLabelText('Câu 4: Câu trả lời').props.value).toBe('Cảm ơn');
});

test('the extra boxes of a free-text question leave its answer alone', async () => {
  const app = await openScreen('SurveysDetailForm', { db_id: 3 });
  await app.type('Câu 1: Ý kiến khác 2', 'Canh khổ qua');
  await app.type('Câu 1: Câu trả lời', 'Bún chả');
  await app.tap('Gửi khảo sát');
  await app.see('Gửi thành công');
  // The main answer takes the first place and the boxes follow: the empty box 1 holds the second,
  // box 2 the third.
  expect(sent()).toMatchObject([{ questions: [{ custom_answers: ['Bún chả', '', 'Canh khổ qua'] }, {}] }]);
});

/**
 * Answers survey 2 through a store of its own and waits until that store reports success. The
 * backend then holds an answer that the store behind the open screen knows nothing of.
 */
async function answerOnAnotherPhone() {
  const { dispatch, getState } = createAppStore();
  const questions = [{ question_id: 5, answers: [{ answer_id: 11 }] }];
  dispatch(actions.surveysAnswersRequest({ survey: 2, questions }));
  await waitFor(() => expect(getState().surveyDetail.errorSubmiting?.hasError).toBe(false));
}

test('one that is answered on another phone while it is open shows that after the refusal', async () => {
  const app = await openScreen('SurveysDetailForm', { db_id: 2 });
  await app.tap('Thành phần');
  await answerOnAnotherPhone();
  // The open form still takes the survey for unanswered, so the button works and the refusal comes
  // from sending.
  await app.tap('Gửi khảo sát');
  await app.tap('Đóng');
  await app.gone('Thành phần');
  await app.see('Bạn đã thực hiện khảo sát này trước đó');
});

test('one that was answered meanwhile is not sent again', async () => {
  await answerOnAnotherPhone();
  const app = await openScreen('SurveysDetailForm', { db_id: 2 });
  await app.see('Bạn đã thực hiện khảo sát này trước đó');
  await app.tap('Gửi khảo sát');
  // The one call is that of the other phone; the touch on the button added none.
  expect(sent()).toHaveLength(1);
});

test('nothing can be sent before the questionnaire is there', async () => {
  const app = await openScreen('SurveysListForm');
  await app.tap('Môi trường làm việc tại cửa hàng');
  await app.see('Ca sáng');
  await app.goBack();
  current.backend.fail('getSurveyQuery', 500, 1);
  await app.tap('Đào tạo sản phẩm mới');
  await app.see(/Lỗi kết nối/);
  // The survey opened before has left its questions in the store, and they must not go out under
  // this one.
  await app.tap('Gửi khảo sát');
  expect(sent()).toEqual([]);
  await app.tap('Thử lại');
  await app.see('Thành phần');
});

test('a list that did not load says so, and loads again', async () => {
  // Fails a single load, so the retry gets through.
  current.backend.fail('getSurveyQuery', 500, 1);
  const app = await openScreen('SurveysListForm');
  await app.see(/Lỗi kết nối/);
  await app.tap('Thử lại');
  await app.see('Đào tạo sản phẩm mới');
});
