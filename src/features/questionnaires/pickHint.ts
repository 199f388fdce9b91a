import type { SurveyQuestion } from '@/store/surveys/SurveyForm';

/** How many answers a question asks for, where it says so. */
export function pickHint({ max_answer, min_answer }: Pick<SurveyQuestion, 'max_answer' | 'min_answer'>) {
  if (max_answer && max_answer > 1) return `(Chọn ${max_answer} phương án)`;
  return min_answer ? `(Chọn ít nhất ${min_answer} phương án)` : '';
}
