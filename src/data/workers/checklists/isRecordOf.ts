import { graphql } from 'relay-runtime';

import type { RecordedCheck$data } from '@/__generated__/RecordedCheck.graphql';
import type { FinishedCheck } from '@/store/checklists/FinishedCheck';

import { agrees } from '../../once/agrees';

export type RecordedCheck = Omit<RecordedCheck$data, ' $fragmentType'>;

graphql`
  fragment RecordedCheck on StoreQualityControl {
    description
    storeQualityControlCheckQuestions {
      db_status
      check_point
      description
      question
      storeQualityControlQuestion {
        db_id
      }
    }
  }
`;

/** What the service records as 0, 1 and 2. */
const statuses = ['No', 'Yes', 'Disabled'];

/** Whether the service has recorded this very check. Another phone may have ended it with other answers. */
export function isRecordOf(
  { description, storeQualityControlCheckQuestions }: RecordedCheck,
  { description: note, questions, custom_questions = [] }: FinishedCheck,
) {
  const verdicts = storeQualityControlCheckQuestions?.map((verdict) => ({
    key: verdict.storeQualityControlQuestion?.db_id ?? verdict.question,
    status: statuses[verdict.db_status ?? -1],
    point: verdict.check_point,
    description: verdict.description,
  }));
  const sent = [
    ...questions.map(({ item_id, ...said }) => ({ ...said, key: item_id })),
    ...custom_questions.map(({ question, ...said }) => ({ ...said, key: question })),
  ];
  return (
    agrees(description, note) &&
    (!verdicts || sent.every((said) => verdicts.some((verdict) => agrees(verdict, said))))
  );
}
