import { ticketServices } from '@/data/calls/tickets/ticketServices';
import { useCreateOnce } from '@/navigation/useCreateOnce';
import type { UploadFile } from '@/platform/UploadFile';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ticketKinds } from '@/store/tickets/ticketKinds';

import type { NewTicket, TicketKind } from '../TicketKind';

interface Content {
  request: NewTicket;
  photos: readonly UploadFile[];
}

type Created = { db_id: number; description: string; user?: { db_id?: number | null } | null };

/** Asks for a new request of this kind, once. */
export function useTicketCreation({ name: kind, calls }: TicketKind) {
  const employeeId = useAppSelector((state) => state.user.db_id);
  const dispatch = useAppDispatch();
  return useCreateOnce<Content, Created>({
    name: kind,
    idOf: ({ db_id }) => db_id,
    loadPage: async (place, { request }) => {
      const store_id = [request.store];
      return (
        (await ticketServices[kind].getList({
          ...place,
          status: null,
          category_id: 0,
          store_id,
        })) ?? []
      );
    },
    isOwn: ({ user, description }, { request }) =>
      user?.db_id === employeeId && description.trim() === request.description.trim(),
    send: ({ request, photos }) => calls.create(request, photos),
    onCreated: ({ db_id }) =>
      dispatch(
        ticketKinds[kind].actions.resetStateByKey({ key: 'errorCreate', value: { db_id, hasError: false } }),
      ),
  });
}
