import dayjs from 'dayjs';
import { useState } from 'react';

import { agrees } from '@/data/once/agrees';
import { sendOnce } from '@/data/once/sendOnce';
import { ServiceError } from '@/data/ServiceError';
import { useCallQuery } from '@/data/useCallQuery';
import { useAppSelector } from '@/store/hooks';

import type { CommentService, TicketComment } from './commentsOn';

const EARLIER = 'Bình luận trước của bạn đã được gửi. Chạm gửi lần nữa nếu bạn muốn gửi thêm nội dung này.';

async function sendComment(
  service: CommentService,
  ticket_id: number,
  comment: { employee_id: string | undefined; content: string },
  { form, shown }: { form: string; shown: readonly TicketComment[] | undefined },
) {
  /** Nothing but its text tells a comment from others, and the same may be meant twice. */
  const countOwn = (all: readonly TicketComment[]) => all.filter((one) => agrees(one, comment)).length;
  const { isEarlier } = await sendOnce<readonly TicketComment[]>({
    name: `comment on ${service.ticketPath}/${ticket_id}`,
    form,
    content: comment.content,
    begin: async () => countOwn(await service.load({ ticket_id })),
    async findDone(before) {
      const all = await service.load({ ticket_id });
      return countOwn(all) > Number(before) ? all : null;
    },
    isKnown: (all) => all.length === shown?.length,
    send: async () => (await service.send(ticket_id, comment.content)) && [],
  });
  if (isEarlier) throw new ServiceError(EARLIER);
}

/** The comments on one ticket, and what writes another. */
export function useTicketComments(service: CommentService, ticket_id: number) {
  const { employee_id, name: created_by, avatar } = useAppSelector((state) => state.user);
  const query = useCallQuery(service.load, { ticket_id });
  // Whoever opens the ticket anew, and writes what they have seen there, means it once more.
  const [form] = useState(() => `${Date.now()}`);

  async function send(content: string) {
    try {
      await sendComment(service, ticket_id, { employee_id, content }, { form, shown: query.data });
    } catch (error) {
      query.reload();
      throw error;
    }
    const own = { employee_id, created_by, avatar, content, created_at: dayjs().format() };
    // It is there at once; colleagues may have written something meanwhile.
    if (query.data) query.takeOver([...query.data, own]);
    else query.reload();
  }

  return { ...query, send };
}

export type TicketComments = ReturnType<typeof useTicketComments>;
