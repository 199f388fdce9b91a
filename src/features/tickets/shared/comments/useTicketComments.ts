import { isSame } from '@/data/once/isSame';
import { sendOnce } from '@/data/once/sendOnce';
import { useRestQuery } from '@/data/rest/useRestQuery';
import { ServiceError } from '@/data/ServiceError';
import { useAppSelector } from '@/store/hooks';

import type { CommentService } from './commentsOn';

const EARLIER = 'Bình luận trước của bạn đã được gửi. Chạm gửi lần nữa nếu bạn muốn gửi thêm nội dung này.';

/** The comments on one ticket, and what writes another. */
export function useTicketComments(service: CommentService, ticket_id: number) {
  const employee_id = useAppSelector((state) => state.user.employee_id);
  const query = useRestQuery(service.load, { ticket_id });

  async function send(content: string) {
    /** Nothing but its text tells a comment from others, and the same may be meant twice. */
    const countOwn = async () =>
      (await service.loadAll(ticket_id)).filter((comment) => isSame(comment, { employee_id, content }))
        .length;
    try {
      const { isEarlier } = await sendOnce<true>({
        name: `comment on ${service.ticketPath}/${ticket_id}`,
        content,
        begin: countOwn,
        findDone: async (before) => (await countOwn()) > Number(before) || null,
        send: async () => (await service.send(ticket_id, content)) && true,
      });
      if (isEarlier) throw new ServiceError(EARLIER);
    } finally {
      // Colleagues may have written something meanwhile.
      query.reload();
    }
  }

  return { ...query, send };
}

export type TicketComments = ReturnType<typeof useTicketComments>;
