/*
 * Sets up the creation of a ticket so that a repeated attempt can recognise one that already
 * exists. `send` uploads the photos and then creates the ticket; `loadPage` and `isOwn` serve to
 * find a ticket in the store's list with the same content and creator. A cancelled ticket doesn't
 * count as a match.
 */
import { STATUS_MAINTAIN } from '@/config/maintenanceStatus';
import { agrees } from '@/data/once/agrees';
import { UploadImageApi } from '@/data/calls/UploadImageApi';
import { useCreateOnce } from '@/navigation/useCreateOnce';
import type { UploadFile } from '@/platform/UploadFile';
import { useAppSelector } from '@/store/hooks';

import { CreateTicketApi, ListTicketApi, type NewTicket } from '../maintenanceApi';
import { maintenanceNews } from '../maintenanceNews';
import type { MaintenanceTicket } from '../MaintenanceTicket';

interface Content {
  /**
   * The images are left out because `send` adds them from the result of the upload.
   */
  ticket: Omit<NewTicket, 'images'>;
  storeCode?: string | null;
  /**
   * Only their number is compared with a listed ticket, and a ticket that comes without `images`
   * passes that comparison.
   */
  photos: readonly UploadFile[];
}

/** Raises a ticket, once, after its photos have arrived. */
export function useMaintainCreation() {
  const name = useAppSelector(({ user }) => user.name);
  return useCreateOnce<Content, MaintenanceTicket>({
    name: 'ticket of the maintenance service',
    idOf: ({ id }) => id,
    loadPage: (place, { storeCode }) => ListTicketApi({ ...place, store_codes: storeCode ?? undefined }),
    isOwn(created, { ticket, storeCode, photos }) {
      const { description, order_number, employee_id, products, category_id, priority_id } = ticket;
      return (
        created.status !== STATUS_MAINTAIN.STATUS_CANCELLED &&
        (created.images ?? photos).length === photos.length &&
        agrees(created, {
          description,
          order_number,
          employee_id,
          products,
          category_id,
          // A service may have a priority of its own for what was sent without one.
          ...(priority_id !== null && { priority_id }),
          request_type: { id: ticket.request_type_id },
          created_by: { name },
          store: { code: storeCode },
        })
      );
    },
    // The upload is awaited first, so if it fails no ticket is created. Without photos it is
    // skipped and the ticket gets an empty list.
    send: async ({ ticket, photos }) => {
      const images = photos.length > 0 ? await UploadImageApi(photos, 'maintenance-requests') : [];
      return CreateTicketApi({ ...ticket, images });
    },
    news: maintenanceNews,
  });
}
