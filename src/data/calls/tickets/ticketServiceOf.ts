import type { TicketKindName } from '@/store/user/ticketFilter';

import { customerService } from './customerService';
import { hotlineService } from './hotlineService';
import { maintenanceService } from './maintenanceService';
import { outOfStockService } from './outOfStockService';
import type { TicketService } from './TicketService';
import { warehouseService } from './warehouseService';

const services: Record<TicketKindName, () => TicketService> = {
  maintenance: () => maintenanceService,
  warehouse: () => warehouseService,
  hotline: () => hotlineService,
  outOfStock: () => outOfStockService,
  customerService: () => customerService,
};

/** Ask for it when it is needed: only then its documents are read, so that the app's start doesn't pay for them. */
export const ticketServiceOf = (kind: TicketKindName) => services[kind]();
