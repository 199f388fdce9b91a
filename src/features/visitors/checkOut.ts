import dayjs from 'dayjs';
import { graphql } from 'relay-runtime';

import type { CheckOutVisitorMutation } from '@/__generated__/CheckOutVisitorMutation.graphql';
import type { VisitorsQuery } from '@/__generated__/VisitorsQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { changeOnce } from '@/data/once/changeOnce';
import { isSame } from '@/data/once/isSame';
import { saysDone } from '@/data/once/saysDone';

import { TIME, timeText, visitorNews, visitorsQuery, type Visitor } from './visitors';

const mutation = graphql`
  mutation CheckOutVisitorMutation($visitor_id: Int!, $checked_out_time: String!) {
    checkOutVisitorMutation(visitor_id: $visitor_id, checked_out_time: $checked_out_time) {
      db_id
    }
  }
`;

/** Records that a visitor leaves now. */
export function checkOut(visitor: Visitor) {
  const checked_out_time = dayjs().format(TIME);
  return changeOnce<Visitor, Visitor>({
    name: `exit of visitor ${visitor.db_id}`,
    content: null,
    look: async () => {
      const asked = { id: visitor.db_id, page: 1, limit: 1 };
      return (await runOperation<VisitorsQuery>(visitorsQuery, asked)).visitorQuery?.[0];
    },
    seen: visitor,
    watch: (now) => now.checked_out_time,
    markOf: () => checked_out_time,
    isDone: (now, sentAt) => isSame(now.checked_out_time, sentAt),
    send: async (now) =>
      saysDone(
        await runOperation<CheckOutVisitorMutation>(mutation, {
          visitor_id: visitor.db_id,
          checked_out_time,
        }),
      ) && { ...now, checked_out_time },
    movedOn: (now) => `Khách đã được ghi nhận ra về lúc ${timeText(now.checked_out_time)}`,
    news: visitorNews,
  });
}
