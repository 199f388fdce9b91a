import type {
  CashCollection,
  CashDriver,
  CashListFilter,
  NewCashCollection,
  RevenueDetail,
} from '@/store/cash/CashCollection';

import { isSame } from '../once/isSame';
import { newestFirst } from '../once/newestFirst';
import { cashCollectionApi } from './cashCollectionApi';
import { pickList, readCashAnswer } from './readCashAnswer';

/** All of them, however many the service lists at once. */
const ordersLike = (filter: CashListFilter) =>
  newestFirst(
    (place) =>
      readCashAnswer(cashCollectionApi.getCashCollectionOrders({ ...place, filter }), {
        pick: pickList('cashCollections'),
      }),
    ({ id }) => id,
    0,
  );

/** An order as the service has it now. */
export const DetailCashCollection = ({ id }: Pick<CashCollection, 'id'>) =>
  readCashAnswer(cashCollectionApi.getCashCollectionOrder({ id }), {
    pick: ({ data }) => data?.cashCollection,
  });

/** Some services write their amounts as texts, or nothing where there was none. */
const takings = (details: readonly RevenueDetail[]) =>
  details.map(({ date, ...amounts }) => ({
    date: date.slice(0, 10),
    offlineRevenue: amounts.offlineRevenue ?? 0,
    onlineRevenue: amounts.onlineRevenue ?? 0,
    payoo: amounts.payoo ?? 0,
    other: amounts.other ?? 0,
  }));

/** Whether an order hands over these takings, and no others. */
export const holdsTakings = (order: CashCollection, { revenueDetails }: NewCashCollection) =>
  isSame(takings(order.revenueDetails), takings(revenueDetails));

/** The store's orders for any of these days' takings, without those that were cancelled. */
export async function findOrdersOfDays({ storeCode, revenueDetails }: NewCashCollection) {
  const days = revenueDetails.map(({ date }) => date).sort();
  const orders = await ordersLike({ store: storeCode, revenuedAt: { gte: days[0], lte: days.at(-1) } });
  return orders.filter(
    (order) =>
      order.status !== 'canceled' &&
      order.revenueDetails.some(({ date }) => days.includes(date.slice(0, 10))),
  );
}

/** The order that hands over the same takings. */
export async function findOrderOf(input: NewCashCollection): Promise<CashCollection | undefined> {
  return (await findOrdersOfDays(input)).find((order) => holdsTakings(order, input));
}

export async function findDriver({ phone, partnerId = 0 }: CashDriver) {
  const search = { search: phone, page: 1, pageSize: 10, partnerId };
  const drivers = await readCashAnswer(cashCollectionApi.getDriver(search), {
    pick: pickList('drivers'),
  });
  return drivers.find((driver) => driver.phone === phone);
}
