import type {
  CashCollection,
  CashDriver,
  CashListFilter,
  NewCashCollection,
  RevenueDetail,
} from '@/store/cash/CashCollection';

import { cashCollectionApi } from '../../calls/cashCollectionApi';
import { readCashAnswer } from './readCashAnswer';

/** How many of the newest orders are looked through. */
const LOOKED_THROUGH = 50;

const ordersLike = async (filter: CashListFilter) =>
  readCashAnswer(cashCollectionApi.getCashCollectionOrders({ page: 1, limit: LOOKED_THROUGH, filter }), {
    pick: ({ data }) => data?.cashCollections,
  });

/** An order as the service has it now, if it has come to this status. */
export async function findOrderIn(status: string, id: number) {
  const orders = await ordersLike({ search: String(id) });
  return orders.find((order) => order.id === id && order.status === status);
}

const takings = (details: readonly RevenueDetail[]) =>
  JSON.stringify(
    details
      .map(({ date, offlineRevenue, onlineRevenue, payoo, other }) =>
        [date.slice(0, 10), offlineRevenue, onlineRevenue, payoo, other].join(),
      )
      .sort(),
  );

/** The order that hands over the same takings. */
export async function findOrderOf(input: NewCashCollection): Promise<CashCollection | undefined> {
  const days = input.revenueDetails.map(({ date }) => date).sort();
  const orders = await ordersLike({
    store: input.storeCode,
    revenuedAt: { gte: days[0], lte: days.at(-1) },
  });
  return orders.find(
    ({ status, revenueDetails }) =>
      status !== 'canceled' && takings(revenueDetails) === takings(input.revenueDetails),
  );
}

export async function findDriver({ phone, partnerId = 0 }: CashDriver) {
  const search = { search: phone, page: 1, pageSize: 10, partnerId };
  const drivers = await readCashAnswer(cashCollectionApi.getDriver(search), {
    pick: ({ data }) => data?.drivers,
  });
  return drivers.find((driver) => driver.phone === phone);
}
