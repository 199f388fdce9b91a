import { useRef } from 'react';

import { ticketServices } from '@/data/calls/tickets/ticketServices';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';
import { useRoute } from '@/navigation/useRoute';
import type { UploadFile } from '@/platform/UploadFile';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ticketKinds } from '@/store/tickets/ticketKinds';

import type { NewTicket, TicketKind } from '../TicketKind';

const SENT_BEFORE =
  'Yêu cầu đã được tạo ở lần gửi trước, nên không có những gì bạn vừa sửa. Bấm gửi lần nữa nếu bạn muốn tạo thêm một yêu cầu.';

/** Asks for the request of one form. However often that is sent, one request comes of it. */
export function useTicketCreation({ name: kind, calls }: TicketKind) {
  const { routeKey } = useRoute();
  const employeeId = useAppSelector((state) => state.user.db_id);
  const dispatch = useAppDispatch();
  /** The newest request before this form's: the phone's clock may be wrong, the order of the ids is not. */
  const newestBefore = useRef<number>(null);
  /** What was really sent last. */
  const sent = useRef('');

  const newestOf = async (store_id: readonly number[]) =>
    (await ticketServices[kind].getList({ page: 1, limit: 20, status: null, category_id: 0, store_id })) ??
    [];

  return async function create(request: NewTicket, photos: readonly UploadFile[]) {
    newestBefore.current ??= Math.max(0, ...(await newestOf([])).map(({ db_id }) => db_id));
    const before = newestBefore.current;
    const content = JSON.stringify([request, photos]);
    const { db_id } = await sendOnce({
      name: `${kind} of ${routeKey} after ${before}`,
      send: () => {
        sent.current = content;
        return calls.create(request, photos);
      },
      findDone: async () =>
        (await newestOf([request.store])).find(
          (ticket) => ticket.db_id > before && ticket.user?.db_id === employeeId,
        ),
    });
    dispatch(
      ticketKinds[kind].actions.resetStateByKey({ key: 'errorCreate', value: { db_id, hasError: false } }),
    );
    if (sent.current !== content) {
      newestBefore.current = db_id;
      throw new ServiceError(SENT_BEFORE);
    }
  };
}
