import { defineFeature, type Call } from '../../defineFeature';
import { Refusal } from '../../replies';

interface AnsweredQuestion {
  question_id: number;
  answers?: { answer_id: number; point?: number }[];
  custom_answers?: string[];
}

interface Question {
  name: string;
  type: number;
  min_answer?: number;
  max_answer?: number;
  max_custom_answer?: number;
  max_answer_point?: number;
  custom_answer_description?: string;
  surveyAnswers: { db_id: number; name: string }[];
}

const textsOf = (given?: AnsweredQuestion) => (given?.custom_answers ?? []).filter((text) => text.trim());

const [CHOICE, RATING, FREE_TEXT] = [0, 1, 2];

export default defineFeature((world) => {
  const answers = (...names: string[]) =>
    names.map((name) => ({ db_id: world.newId('SurveyAnswer').db_id, name }));
  const question = (name: string, more: Omit<Question, 'name'>) => ({
    ...world.newId('SurveyQuestion'),
    name,
    ...more,
  });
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
    survey('Bữa ăn giữa ca', 'Chuẩn bị cho đợt đổi nhà cung cấp suất ăn', [
      question('Món nào bạn muốn có thêm?', {
        type: FREE_TEXT,
        max_custom_answer: 2,
        custom_answer_description: 'Món bạn không muốn gặp lại',
        surveyAnswers: [],
      }),
      question('Bạn chấm điểm suất ăn hiện nay thế nào?', {
        type: RATING,
        max_answer_point: 10,
        surveyAnswers: answers('Hương vị', 'Khẩu phần', 'Giờ giao'),
      }),
    ]),
  ];
  /** Why the answers to one question can't be taken. */
  function faultOf(
    { name, type, min_answer = 0, max_answer = 0 }: Question,
    given: AnsweredQuestion | undefined,
  ) {
    if (type !== CHOICE) return null;
    const picks = (given?.answers?.length ?? 0) + textsOf(given).length;
    if (picks < min_answer) return `"${name}": vui lòng chọn ít nhất ${min_answer} phương án`;
    if (max_answer && picks > max_answer) return `"${name}": chỉ chọn tối đa ${max_answer} phương án`;
    return null;
  }

  const answered = new Map<string, AnsweredQuestion[]>();
  const keyOf = (db_id: number, { employee }: Call) => `${db_id} ${employee.employee_id}`;

  return {
    query: {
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
        if (answered.has(keyOf(db_id, call))) {
          throw new Refusal('Bạn đã thực hiện khảo sát này trước đó');
        }
        const form = surveys.find((other) => other.db_id === db_id);
        if (!form) throw new Refusal('Khảo sát đã kết thúc');
        if (questions.every((given) => !given.answers?.length && !textsOf(given).length)) {
          throw new Refusal('Vui lòng trả lời ít nhất một câu hỏi');
        }
        for (const question of form.surveyQuestions) {
          const fault = faultOf(
            question,
            questions.find(({ question_id }) => question_id === question.db_id),
          );
          if (fault) throw new Refusal(fault);
        }
        answered.set(keyOf(db_id, call), questions);
        return true;
      },
    },
  };
});
