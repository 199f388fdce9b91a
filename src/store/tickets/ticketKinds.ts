import type { TicketFilter, TicketKindName } from '../user/ticketFilter';
import { userGroup } from '../user/userSlice';
import type { TicketPageRequest } from './createTicketSlice';
import {
  customerServiceTickets,
  hotlineTickets,
  maintenanceTickets,
  outOfStockTickets,
  warehouseTickets,
} from './ticketSlices';

type OwnQuestion = (search: string, filter: TicketFilter) => Partial<TicketPageRequest>;

const byCodeAndDay: OwnQuestion = (code_like, { from, to }) => ({
  code_like,
  created_at_greater_than_equal: from,
  created_at_less_than_equal: to,
});
const notRatedYet: OwnQuestion = (search, filter) => ({ ...byCodeAndDay(search, filter), feedbacked: false });

const { delDataFilter, delDataFilterWh, delDataFilterHotline, delDataFilterReportOOS, delDataFilterCS } =
  userGroup.actions;

/** The state of each kind of request ticket, under one set of names for all, and what its list asks for. */
export const ticketKinds = {
  maintenance: {
    slice: 'request',
    ...maintenanceTickets.common,
    clearFilter: delDataFilter,
    ownQuestion: ((search, { isExpired }) => ({ search, is_expired: isExpired })) as OwnQuestion,
  },
  warehouse: {
    slice: 'requestWH',
    ...warehouseTickets.common,
    clearFilter: delDataFilterWh,
    ownQuestion: byCodeAndDay,
  },
  hotline: {
    slice: 'requestHotline',
    ...hotlineTickets.common,
    clearFilter: delDataFilterHotline,
    ownQuestion: notRatedYet,
  },
  outOfStock: {
    slice: 'requestReportOOS',
    ...outOfStockTickets.common,
    clearFilter: delDataFilterReportOOS,
    ownQuestion: notRatedYet,
  },
  customerService: {
    slice: 'requestCS',
    ...customerServiceTickets.common,
    clearFilter: delDataFilterCS,
    ownQuestion: notRatedYet,
  },
} as const satisfies Record<TicketKindName, object>;
