import dayjs from 'dayjs';

import { statusRequest } from '@/config/requestStatus';
import type { RequestTicketRow } from '@/store/tickets/RequestTicketState';

const awaited: readonly unknown[] = [statusRequest[0].text, statusRequest[1].text];

/** Whether somebody should have done the work by now. */
export const isOverdue = ({ need_completed_at, status }: RequestTicketRow) =>
  Boolean(need_completed_at) && awaited.includes(status) && dayjs().isAfter(need_completed_at);

/** A list tells a status only in the service's words. */
export const statusColorOf = ({ status }: RequestTicketRow) =>
  Object.values(statusRequest).find(({ text }) => text === status)?.color ?? statusRequest[3].color;
