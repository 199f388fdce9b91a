import { isSame } from '@/data/once/isSame';
import { useRestQuery } from '@/data/rest/useRestQuery';
import { useCreateOnce } from '@/navigation/useCreateOnce';
import { useAppSelector } from '@/store/hooks';

import type { CommentService, TicketComment } from './commentsOn';

/** The comments on one ticket, and what writes another. */
export function useTicketComments(service: CommentService, ticket_id: number) {
  const employee_id = useAppSelector((state) => state.user.employee_id);
  const query = useRestQuery(service.load, { ticket_id });
  const send = useCreateOnce<string, TicketComment>({
    name: `comment on ticket ${ticket_id}`,
    what: 'bình luận',
    idOf: ({ created_at }) => Date.parse(created_at ?? '') || 0,
    loadPage: async (place) => (await service.load({ ticket_id, ...place })).comments,
    isOwn: (comment, content) => isSame(comment, { employee_id, content }),
    send: (content) => service.send(ticket_id, content),
    // Colleagues may have written something meanwhile.
    news: { tell: query.reload },
  });
  return { ...query, send };
}

export type TicketComments = ReturnType<typeof useTicketComments>;
