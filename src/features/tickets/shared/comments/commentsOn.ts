import type { createRestClient } from '@/data/rest/createRestClient';
import { recordOf } from '@/data/rest/recordsOf';
import { restResult, saysCode200 } from '@/data/rest/restResult';
import { givenRows } from '@/store/lists/givenRows';

export interface TicketComment {
  /** The writer's name. */
  created_by?: string | null;
  avatar?: string | null;
  employee_id?: string | null;
  department?: string | null;
  content?: string | null;
  created_at?: string | null;
}

const LIMIT = 100;

/** The comments on the tickets of one service. */
export function commentsOn(
  client: ReturnType<typeof createRestClient>,
  ticketPath: string,
  options: { lang?: string } = {},
) {
  return {
    ticketPath,
    async load({ ticket_id }: { ticket_id: number }) {
      const all: TicketComment[] = [];
      for (let page = 1; ; page += 1) {
        const variables = { ...options, ticket_id, limit: LIMIT, page };
        const answer = client.get({ query: '/comments', variables });
        const { records = [], pagination } = await restResult<TicketComment>(answer, saysCode200);
        all.push(...givenRows(records));
        // The service may send fewer at once than it was asked for.
        const isWhole = records.length < LIMIT && all.length >= (pagination?.total_records ?? 0);
        if (isWhole || records.length === 0) return all;
      }
    },
    send: (ticket_id: number, content: string) =>
      recordOf<TicketComment>(
        client.post({
          query: `${ticketPath}/${ticket_id}/comments`,
          variables: { ...options, ticket_id, content },
        }),
      ),
  };
}

export type CommentService = ReturnType<typeof commentsOn>;
