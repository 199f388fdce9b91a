import { useRef } from 'react';

import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';
import { useRoute } from '@/navigation/useRoute';

const sentBefore = (what: string) =>
  `Bạn đã tạo ${what} này ở lần gửi trước, nên không có những gì bạn vừa sửa. Bấm gửi lần nữa nếu bạn muốn tạo thêm một ${what}.`;

interface Service<Content, Ticket> {
  /** What kind of request it is. */
  name: string;
  /** The same in the employee's words. */
  what?: string;
  idOf: (ticket: Ticket) => number;
  /** The newest requests: all that there are, or those that may be the one of this content. */
  loadNewest: (content?: Content) => Promise<readonly Ticket[]>;
  /** Whether a new request is the one that was sent with this content. */
  isOwn: (ticket: Ticket, content: Content) => boolean;
  send: (content: Content) => Promise<Ticket>;
  onCreated: (ticket: Ticket) => void;
}

/** Asks for the request of one form. However often that is sent, one request comes of it. */
export function useCreateOnce<Content, Ticket>({
  name,
  what = 'yêu cầu',
  idOf,
  loadNewest,
  isOwn,
  send,
  onCreated,
}: Service<Content, Ticket>) {
  const { routeKey } = useRoute();
  /** The newest request before this form's: the phone's clock may be wrong, the order of the ids is not. */
  const newestBefore = useRef<number>(null);
  /** What was really sent last. */
  const sent = useRef<Content>(null);

  return async function create(content: Content) {
    newestBefore.current ??= Math.max(0, ...(await loadNewest()).map(idOf));
    const before = newestBefore.current;
    const created = await sendOnce({
      name: `${name} of ${routeKey} after ${before}`,
      send: () => {
        sent.current = content;
        return send(content);
      },
      findDone: async () => {
        const own = sent.current ?? content;
        return (await loadNewest(own)).find((ticket) => idOf(ticket) > before && isOwn(ticket, own));
      },
    });
    onCreated(created);
    if (JSON.stringify(sent.current) !== JSON.stringify(content)) {
      newestBefore.current = idOf(created);
      throw new ServiceError(sentBefore(what));
    }
  };
}
