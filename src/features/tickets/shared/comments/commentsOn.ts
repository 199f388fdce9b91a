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

/** The comments on the tickets of one service. */
export const commentsOn = (
  client: ReturnType<typeof createRestClient>,
  ticketPath: string,
  options: { lang?: string } = {},
) => ({
  /** The first hundred, or another page, and how many there are. */
  async load(place: { ticket_id: number; page?: number; limit?: number }) {
    const variables = { ...options, limit: 100, page: 1, ...place };
    const answer = client.get({ query: '/comments', variables });
    const { records = [], pagination } = await restResult<TicketComment>(answer, saysCode200);
    return { comments: records, total: pagination?.total_records ?? records.length };
  },
  send: (ticket_id: number, content: string) =>
    recordOf<TicketComment>(
      client.post({
        query: `${ticketPath}/${ticket_id}/comments`,
        variables: { ...options, ticket_id, content },
      }),
    ),
});

export type CommentService = ReturnType<typeof commentsOn>;
