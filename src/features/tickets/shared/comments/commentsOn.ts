import type { createRestClient } from '@/data/rest/createRestClient';
import { recordOf } from '@/data/rest/recordsOf';
import { restResult, saysCode200 } from '@/data/rest/restResult';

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
  async function loadPage(ticket_id: number, page: number) {
    const variables = { ...options, ticket_id, limit: LIMIT, page };
    const answer = client.get({ query: '/comments', variables });
    const { records = [], pagination } = await restResult<TicketComment>(answer, saysCode200);
    return { comments: records, total: pagination?.total_records ?? records.length };
  }

  return {
    ticketPath,
    async load({ ticket_id }: { ticket_id: number }) {
      const all: TicketComment[] = [];
      for (let page = 1; ; page += 1) {
        const { comments, total } = await loadPage(ticket_id, page);
        all.push(...comments);
        // The service may send fewer at once than it was asked for.
        const isWhole = comments.length < LIMIT && all.length >= total;
        if (isWhole || comments.length === 0) return all;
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
