import { useRef } from 'react';

import { useRestQuery } from '@/data/rest/useRestQuery';
import { sendOnce } from '@/data/sendOnce';
import { useAppSelector } from '@/store/hooks';

import type { CommentService, TicketComment } from './commentsOn';

/** The comments on one ticket, and what writes another. */
export function useTicketComments(service: CommentService, ticket_id: number) {
  const employeeId = useAppSelector((state) => state.user.employee_id);
  const query = useRestQuery(service.load, { ticket_id });
  /** What is being sent, and how often the employee had written just that before. */
  const attempt = useRef<{ content: string; before: number }>(null);

  const ownAmong = (comments: readonly TicketComment[], content: string) =>
    comments.filter(
      (comment) => comment.employee_id === employeeId && comment.content?.trim() === content.trim(),
    );

  async function send(content: string) {
    if (attempt.current?.content !== content) {
      const { comments } = query.data ?? (await service.load({ ticket_id }));
      attempt.current = { content, before: ownAmong(comments, content).length };
    }
    const { before } = attempt.current;
    await sendOnce({
      name: `comment on ${ticket_id} after ${before} of ${content}`,
      send: () => service.send(ticket_id, content),
      findDone: async () => {
        const own = ownAmong((await service.load({ ticket_id })).comments, content);
        return own.length > before ? own.at(-1) : null;
      },
    });
    attempt.current = null;
    // Colleagues may have written something meanwhile.
    query.reload();
  }

  return { ...query, send };
}

export type TicketComments = ReturnType<typeof useTicketComments>;
