import { statusRequest } from '@/config/requestStatus';
import { agrees } from '@/data/once/agrees';
import { ticketNews } from '@/data/calls/tickets/ticketNews';
import type { NewTicket } from '@/data/calls/tickets/TicketService';
import { ticketServiceOf } from '@/data/calls/tickets/ticketServiceOf';
import { isSame } from '@/data/once/isSame';
import { useCreateOnce } from '@/navigation/useCreateOnce';
import type { UploadFile } from '@/platform/UploadFile';
import { useAppSelector } from '@/store/hooks';
import type { RequestTicketRow } from '@/store/tickets/RequestTicketState';

import type { TicketKind } from '../TicketKind';

interface Content {
  request: NewTicket;
  photos: readonly UploadFile[];
}

/** Lists say only in words what has become of a request. */
const CANCELLED = statusRequest[3].text;

type Created = Pick<RequestTicketRow, 'db_id'> & Partial<RequestTicketRow>;

/** Asks for a new request of this kind, once. */
export function useTicketCreation({ name: kind }: TicketKind) {
  const db_id = useAppSelector((state) => state.user.db_id);
  return useCreateOnce<Content, Created>({
    name: `${kind} ticket`,
    idOf: (created) => created.db_id,
    loadPage: async (place, { request: { store } }) =>
      (await ticketServiceOf(kind).getList({ ...place, status: null, category_id: 0, store_id: [store] })) ??
      [],
    isOwn: (created, { request: { store, category, description }, photos }) =>
      !isSame(created.status, CANCELLED) &&
      (created.images ?? photos).length === photos.length &&
      agrees(created, {
        description,
        user: { db_id },
        store: { db_id: store },
        storeMaintenanceCategory: { db_id: category },
      }),
    send: ({ request, photos }) => ticketServiceOf(kind).create(request, photos),
    news: ticketNews[kind],
  });
}
