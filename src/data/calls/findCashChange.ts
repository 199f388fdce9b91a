import type {
  BanknoteCounts,
  CashCollection,
  CashDriver,
  CashListFilter,
  NewCashCollection,
  RevenueDetail,
} from '@/store/cash/CashCollection';
import { givenRows } from '@/store/lists/givenRows';

import { agrees } from '../once/agrees';
import { isSame } from '../once/isSame';
import { newestFirst } from '../once/newestFirst';
import { cashCollectionApi } from './cashCollectionApi';
import { pickDrivers, pickList, readCashAnswer } from './readCashAnswer';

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

type HandOver = Pick<NewCashCollection, 'driver' | 'images'>;

/** Whether an order names this driver, and has these photos among its own. */
export const holdsHandOver = (
  { driver, images: held }: CashCollection,
  { driver: sent, images = [] }: HandOver,
) =>
  isSame(driver?.phone, sent?.phone) &&
  images.every(({ url }) => held?.some((photo) => photo.url === url) ?? true);

/** Whether an order was counted in these banknotes. Together they are worth the same, so that each that was sent tells. */
const holdsBanknotes = ({ revenuedenomination: held }: CashCollection, counts: BanknoteCounts) =>
  !held?.length ||
  Object.entries(counts).every(([name, count]) =>
    isSame(held.find((one) => one.name === name)?.number ?? 0, count),
  );

/** Whether an order is that which this employee has sent. */
export const isOrderOf = (order: CashCollection, sent: NewCashCollection, employeeName: string | undefined) =>
  agrees(order, { employeeName }) &&
  isSame(takings(order.revenueDetails), takings(sent.revenueDetails)) &&
  holdsBanknotes(order, sent.revenuedenomination) &&
  isSame(order.note, sent.note) &&
  holdsHandOver(order, sent);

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

/** The order that this employee has sent, however often its answer got lost. */
export const findOrderOf = async (sent: NewCashCollection, employeeName: string | undefined) =>
  (await findOrdersOfDays(sent)).find((order) => isOrderOf(order, sent, employeeName));

export async function findDriver({ phone, partnerId = 0 }: CashDriver) {
  const search = { search: phone, page: 1, pageSize: 10, partnerId };
  const drivers = await readCashAnswer(cashCollectionApi.getDriver(search), { pick: pickDrivers });
  return givenRows(drivers).find((driver) => driver.phone === phone);
}
