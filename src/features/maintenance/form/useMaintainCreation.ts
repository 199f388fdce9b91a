import { UploadImageApi } from '@/data/calls/UploadImageApi';
import { useCreateOnce } from '@/navigation/useCreateOnce';
import type { UploadFile } from '@/platform/UploadFile';

import { CreateTicketApi, ListTicketApi, type NewTicket } from '../maintenanceApi';
import type { MaintenanceTicket } from '../MaintenanceTicket';

interface Content {
  ticket: Omit<NewTicket, 'images'>;
  photos: readonly UploadFile[];
}

/** Raises a ticket, once, after its photos have arrived. */
export const useMaintainCreation = (onCreated: () => void) =>
  useCreateOnce<Content, MaintenanceTicket>({
    name: 'maintenance service',
    idOf: ({ id }) => id,
    loadNewest: () => ListTicketApi({ page: 1, limit: 20 }),
    isOwn: ({ description, request_type }, { ticket }) =>
      (description ?? '') === ticket.description && request_type?.id === ticket.request_type_id,
    send: async ({ ticket, photos }) => {
      const uploaded = photos.length > 0 ? await UploadImageApi(photos, 'maintenance-requests') : [];
      return CreateTicketApi({ ...ticket, images: uploaded.map(({ url }) => url) });
    },
    onCreated,
  });
