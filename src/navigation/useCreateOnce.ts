import { useRef } from 'react';

import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';

import { useRoute } from './useRoute';

const sentBefore = (what: string) =>
  `Bạn đã tạo ${what} này ở lần gửi trước, nên không có những gì bạn vừa sửa. Bấm gửi lần nữa nếu bạn muốn tạo thêm một ${what}.`;

interface Service<Content, Created> {
  /** What is created. */
  name: string;
  /** The same in the employee's words. */
  what?: string;
  /** A number that grows from each one to the next: its id, or the time that the service gave it. */
  idOf: (created: Created) => number;
  /** The newest ones: all that there are, or those that may be the one of this content. */
  loadNewest: (content?: Content) => Promise<readonly Created[]>;
  /** Whether a new one is that which was sent with this content. */
  isOwn: (created: Created, content: Content) => boolean;
  /** False where `isOwn` never takes an older one for it, so that nothing has to be looked up before the sending. */
  looksFirst?: boolean;
  send: (content: Content) => Promise<Created>;
  onCreated?: (created: Created) => void;
}

/** Creates what one form is about. However often that is sent, one record comes of it. */
export function useCreateOnce<Content, Created>({
  name,
  what = 'yêu cầu',
  idOf,
  loadNewest,
  isOwn,
  looksFirst = true,
  send,
  onCreated,
}: Service<Content, Created>) {
  const { routeKey } = useRoute();
  /** The newest one before this form's: the phone's clock may be wrong, the order of the ids is not. */
  const newestBefore = useRef<number>(null);
  /** What was really sent last. */
  const sent = useRef<Content>(null);

  return async function create(content: Content) {
    newestBefore.current ??= looksFirst ? Math.max(0, ...(await loadNewest()).map(idOf)) : 0;
    const before = newestBefore.current;
    const created = await sendOnce({
      name: `${name} of ${routeKey} after ${before}`,
      send: () => {
        sent.current = content;
        return send(content);
      },
      findDone: async () => {
        const own = sent.current ?? content;
        return (await loadNewest(own)).find((other) => idOf(other) > before && isOwn(other, own));
      },
    });
    onCreated?.(created);
    // Whatever this form sends from now on is one more.
    newestBefore.current = idOf(created);
    if (JSON.stringify(sent.current) !== JSON.stringify(content)) throw new ServiceError(sentBefore(what));
    return created;
  };
}
