/*
 * Offers two made-up surveys and takes each employee's answers to them once. The surveys are built
 * when the feature is set up, so their numbers stay the same between listing and answering.
 * Accepted answers are kept in a map by survey and employee, and the query reads that map to mark
 * which surveys the caller has already answered.
 */
import { defineFeature, type Call } from '../../defineFeature';
import { Refusal } from '../../replies';

interface AnsweredQuestion {
  question_id: number;
  answers?: { answer_id: number; point?: number }[];
  custom_answers?: string[];
}

/**
 * The type of a question: choose among answers, give points to each, or write freely.
 */
const [CHOICE, RATING, FREE_TEXT] = [0, 1, 2];

export default defineFeature((world) => {
  const answers = (...names: string[]) =>
    names.map((name) => ({ db_id: world.newId('SurveyAnswer').db_id, name }));
  // The extra fields are spread last because they differ by type, such as max_answer for a choice
  // and max_answer_point for a rating.
  const question = (name: string, more: object) => ({ ...world.newId('SurveyQuestion'), name, ...more });
  // Times are taken from the world's clock at setup: created four days ago, open since three days
  // ago and for twelve more.
  const survey = (name: string, description: string, surveyQuestions: ReturnType<typeof question>[]) => ({
    ...world.newId('SurveyForm'),
    name,
    description,
    start_time: world.now().subtract(3, 'day').format('YYYY-MM-DD HH:mm:ss'),
    end_time: world.now().add(12, 'day').format('YYYY-MM-DD HH:mm:ss'),
    created_at: world.now().subtract(4, 'day').format('YYYY-MM-DD HH:mm:ss'),
    surveyQuestions,
  });

  const surveys = [
    survey('Môi trường làm việc tại cửa hàng', 'Ý kiến của bạn giúp cửa hàng tốt hơn', [
      question('Ca làm việc nào phù hợp với bạn nhất?', {
        type: CHOICE,
        max_answer: 1,
        min_answer: 1,
        surveyAnswers: answers('Ca sáng', 'Ca chiều', 'Ca xoay'),
      }),
      question('Cửa hàng cần thêm những gì?', {
        type: CHOICE,
        max_answer: 3,
        max_custom_answer: 2,
        custom_answer_description: 'Ý kiến khác',
        surveyAnswers: answers('Ghế ngồi nghỉ', 'Quạt quầy thu ngân', 'Tủ đồ cá nhân', 'Máy quét mã'),
      }),
      question('Cho điểm từng mục', {
        type: RATING,
        max_answer_point: 5,
        surveyAnswers: answers('Sạch sẽ', 'An toàn', 'Ánh sáng'),
      }),
      question('Bạn muốn góp ý thêm điều gì?', { type: FREE_TEXT, surveyAnswers: [] }),
    ]),
    survey('Đào tạo sản phẩm mới', 'Khảo sát sau buổi đào tạo tháng này', [
      question('Nội dung nào hữu ích với bạn?', {
        type: CHOICE,
        max_answer: 2,
        surveyAnswers: answers('Cách tư vấn', 'Thành phần', 'Tương tác thuốc'),
      }),
    ]),
  ];
  const answered = new Map<string, AnsweredQuestion[]>();
  // The space keeps the two parts apart; without it, survey 1 with employee 23 and survey 12 with
  // employee 3 would share a key.
  const keyOf = (db_id: number, { employee }: Call) => `${db_id} ${employee.employee_id}`;

  return {
    query: {
      // Without an id all surveys are returned. Each is copied with the caller's own answered
      // flag, so the shared survey isn't changed.
      surveyForm: ({ id }: { id?: number | null }, call) =>
        surveys
          .filter(({ db_id }) => id == null || db_id === id)
          .map((form) => ({ ...form, answered: answered.has(keyOf(form.db_id, call)) })),
    },
    mutation: {
      answerSurveyForm(
        { survey: db_id, questions }: { survey: number; questions: AnsweredQuestion[] },
        call,
      ) {
        // May come before the search for the survey, since only answers to a known survey are ever
        // stored.
        if (answered.has(keyOf(db_id, call))) {
          throw new Refusal('Bạn đã thực hiện khảo sát này trước đó');
        }
        const form = surveys.find((other) => other.db_id === db_id);
        if (!form) throw new Refusal('Khảo sát đã kết thúc');
        // An empty list of questions is refused here too, because every is true for an empty list.
        // One chosen or written answer is enough to pass.
        if (
          questions.every(
            ({ answers = [], custom_answers = [] }) => !answers.length && !custom_answers.length,
          )
        ) {
          throw new Refusal('Vui lòng trả lời ít nhất một câu hỏi');
        }
        // Stored only after all checks, so an employee who was refused can try again.
        answered.set(keyOf(db_id, call), questions);
        return true;
      },
    },
  };
});
