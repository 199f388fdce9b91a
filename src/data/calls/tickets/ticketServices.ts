import type { TicketEdit, TicketPageRequest } from '@/store/tickets/createTicketSlice';
import type { RequestTicketDetail, RequestTicketRow } from '@/store/tickets/RequestTicketState';
import type { TicketKindName } from '@/store/user/ticketFilter';

import { customerService } from './customerService';
import { hotlineService } from './hotlineService';
import { maintenanceService } from './maintenanceService';
import { outOfStockService } from './outOfStockService';
import { warehouseService } from './warehouseService';

interface TicketService {
  getList: (page: TicketPageRequest) => Promise<readonly RequestTicketRow[] | null | undefined>;
  /** A list with the ticket, or an empty one. */
  getDetail: (ticket: { id: number }) => Promise<readonly RequestTicketDetail[] | null | undefined>;
  update: (edit: TicketEdit) => Promise<EditedTicket | null | undefined>;
}

type EditedTicket = { storeMaintenanceCategory?: { name: string; db_id: number } | null };

/**
 * What the main service answers about each kind of request ticket, never from a cache. The lists and details of the
 * store are loaded by the workers; who has to know how things stand before sending something twice, asks here.
 */
export const ticketServices: Record<TicketKindName, TicketService> = {
  maintenance: maintenanceService,
  warehouse: warehouseService,
  hotline: hotlineService,
  outOfStock: outOfStockService,
  customerService,
};
