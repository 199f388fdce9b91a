import { perWorld } from '../../world/createWorld';

/** Whom the question service has questions for, by employee ID: at first, the manager of the second store. */
export const quizTakers = perWorld(({ stores, staffOf }) => {
  const [, second] = stores;
  const managers = second ? staffOf(second, 'storeManager') : [];
  return new Set(managers.map(({ employee_id }) => employee_id));
});

const answers = (...texts: string[]) =>
  texts.map((text, index) => ({
    id: index + 1,
    answer: text.replace(/^\*/, ''),
    isCorrect: Number(text.startsWith('*')),
  }));

/** What the question service asks this week. A star marks the right answers. */
export const quizPrograms = [
  {
    id: 1,
    name: 'An toàn thuốc kê đơn',
    type: 'tuần này',
    questions: [
      {
        id: 11,
        question: 'Khách hỏi mua Amoxicillin 500 mg nhưng không có đơn. Bạn làm gì?',
        answers: answers(
          '*Giải thích và mời khách đi khám để có đơn',
          'Bán 1 vỉ để khách dùng tạm',
          'Bán nếu khách đã từng dùng',
        ),
      },
      {
        id: 12,
        question: 'Đơn thuốc ngoại trú có giá trị mua thuốc trong bao lâu kể từ ngày kê?',
        answers: answers('3 ngày', '*5 ngày', '10 ngày'),
      },
    ],
  },
  {
    id: 2,
    name: 'Bảo quản thuốc lạnh',
    questions: [
      {
        id: 21,
        question: 'Những thuốc nào phải để trong tủ lạnh 2–8 °C?',
        answers: answers('*Insulin chưa mở', '*Men vi sinh dạng lỏng cần lạnh', 'Paracetamol 500 mg'),
      },
    ],
  },
];
