import { createTicketSlice } from './createTicketSlice';

export const maintenanceTickets = createTicketSlice('*', '*', { isExpired: false });
export const warehouseTickets = createTicketSlice('*WH', '*_WH', { isFilter: false });
export const hotlineTickets = createTicketSlice('*Hotline', '*_HOTLINE', { isFilter: false });
export const outOfStockTickets = createTicketSlice('*ReportOOS', '*_REPORT_OOS', { isFilter: false });
export const customerServiceTickets = createTicketSlice('*CS', '*_CS', { isFilter: false });
