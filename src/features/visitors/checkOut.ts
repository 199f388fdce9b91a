import dayjs from 'dayjs';
import { graphql } from 'relay-runtime';

import type { CheckOutVisitorMutation } from '@/__generated__/CheckOutVisitorMutation.graphql';
import type { VisitorsQuery } from '@/__generated__/VisitorsQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';

import { TIME, visitorsQuery } from './visitors';

const mutation = graphql`
  mutation CheckOutVisitorMutation($visitor_id: Int!, $checked_out_time: String!) {
    checkOutVisitorMutation(visitor_id: $visitor_id, checked_out_time: $checked_out_time) {
      db_id
    }
  }
`;

/** When a visitor left, as the service knows it now. */
async function findExit(id: number) {
  const answer = await runOperation<VisitorsQuery>(visitorsQuery, { id, page: 1, limit: 1 });
  return answer.visitorQuery?.[0]?.checked_out_time || null;
}

/** Records that a visitor leaves now, and gives the time of the exit. One that is recorded already stays as it is. */
export async function checkOut(visitor_id: number): Promise<{ exit: string; isRecordedBefore: boolean }> {
  const before = await findExit(visitor_id);
  if (before) return { exit: before, isRecordedBefore: true };
  const exit = await sendOnce({
    name: `exit of visitor ${visitor_id}`,
    send: async () => {
      const checked_out_time = dayjs().format(TIME);
      const answer = await runOperation<CheckOutVisitorMutation>(mutation, { visitor_id, checked_out_time });
      if (!answer.checkOutVisitorMutation) throw new ServiceError();
      return checked_out_time;
    },
    findDone: () => findExit(visitor_id),
  });
  return { exit, isRecordedBefore: false };
}
