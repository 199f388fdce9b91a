import { UploadImageApi } from '@/data/calls/UploadImageApi';
import { isSameWriting } from '@/data/isSameWriting';
import { useCreateOnce } from '@/navigation/useCreateOnce';
import type { UploadFile } from '@/platform/UploadFile';

import { CreateTicketApi, ListTicketApi, type NewTicket } from '../maintenanceApi';
import type { MaintenanceTicket } from '../MaintenanceTicket';

interface Content {
  ticket: Omit<NewTicket, 'images'>;
  storeCode?: string | null;
  photos: readonly UploadFile[];
}

/** Raises a ticket, once, after its photos have arrived. */
export const useMaintainCreation = (onCreated: () => void) =>
  useCreateOnce<Content, MaintenanceTicket>({
    name: 'maintenance service',
    idOf: ({ id }) => id,
    loadPage: (place, { storeCode }) => ListTicketApi({ ...place, store_codes: storeCode ?? undefined }),
    isOwn: ({ description, request_type, order_number }, { ticket }) =>
      isSameWriting(description, ticket.description) &&
      isSameWriting(order_number, ticket.order_number) &&
      request_type?.id === ticket.request_type_id,
    send: async ({ ticket, photos }) => {
      const images = photos.length > 0 ? await UploadImageApi(photos, 'maintenance-requests') : [];
      return CreateTicketApi({ ...ticket, images });
    },
    onCreated,
  });
