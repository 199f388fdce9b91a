import { useRef } from 'react';

import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';
import { useRoute } from '@/navigation/useRoute';

interface Creation<Id> {
  /** All that is sent, to tell whether it was changed after an answer got lost. */
  content: unknown;
  send: () => Promise<unknown>;
  /** The employee's newest prescriptions, as far as one of them might be this form's. */
  findIds: () => Promise<readonly Id[]>;
  /** Looks around before the first sending, where nothing but their ids tells prescriptions apart. */
  looksFirst?: boolean;
}

const SENT_BEFORE =
  'Đơn thuốc đã được lưu ở lần gửi trước, nên không có những gì bạn vừa sửa. Bấm gửi lần nữa nếu bạn muốn lưu thêm một đơn.';

/** Records the prescription of one form. However often that is sent, one prescription comes of it. */
export function useCreateOnce<Id extends string | number>() {
  const { routeKey } = useRoute();
  const sent = useRef('');
  const others = useRef<readonly Id[]>(null);

  return async function create({ content, send, findIds, looksFirst = false }: Creation<Id>) {
    const known = (others.current ??= looksFirst ? await findIds() : []);
    const wanted = JSON.stringify(content);
    const found = await sendOnce<Id | 'sent'>({
      name: `prescription of ${routeKey} after ${known.length}`,
      send: async () => {
        sent.current = wanted;
        await send();
        return 'sent';
      },
      findDone: async () => (await findIds()).find((id) => !known.includes(id)),
    });
    if (sent.current === wanted) return;
    others.current = [...known, found as Id];
    throw new ServiceError(SENT_BEFORE);
  };
}
