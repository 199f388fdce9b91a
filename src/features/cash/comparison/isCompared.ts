import type { RevenueDetail } from '@/store/cash/CashCollection';

/** Whether the service knows by now what the other systems have for that day. It says so itself, or it doesn't. */
export const isCompared = ({ axRetrieveFailed }: RevenueDetail) =>
  axRetrieveFailed === false || axRetrieveFailed === 0;
