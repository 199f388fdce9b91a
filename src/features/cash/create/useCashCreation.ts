import { useRef } from 'react';

import { cashNews } from '@/data/calls/cashNews';
import { createCashOrder } from '@/data/calls/createCashOrder';
import { findOrdersOfDays, isOrderOf } from '@/data/calls/findCashChange';
import { ServiceError } from '@/data/ServiceError';
import { useCreateOnce } from '@/navigation/useCreateOnce';
import type { CashCollection, NewCashCollection } from '@/store/cash/CashCollection';
import { useAppSelector } from '@/store/hooks';

import { dayOf, totalOf, vnd } from '../cashTexts';

/** Somebody has handed over cash of the same days already. */
export class RecordedBeforeError extends ServiceError {
  constructor(readonly orders: readonly CashCollection[]) {
    super(
      `Cửa hàng đã có đơn thu hộ cho ngày doanh thu này:\n${orders.map(describe).join('\n')}\nBạn vẫn muốn tạo thêm đơn?`,
    );
  }
}

function describe(order: CashCollection) {
  const days = order.revenueDetails.map(({ date }) => dayOf(date)).join(', ');
  return `#${order.id} · ${days} · ${vnd(totalOf(order))} · ${order.employeeName ?? ''}`;
}

export interface CashCreation {
  /** Rejects with a `RecordedBeforeError` while there are orders for these days that nobody has spoken of. */
  create: (input: NewCashCollection) => Promise<CashCollection>;
  /** From now on these orders are no reason to ask. */
  accept: (orders: readonly CashCollection[]) => void;
}

/** Creates what one form has counted: never a second order for one day's money, unless somebody wants it. */
export function useCashCreation(): CashCreation {
  const known = useRef(new Set<number>());
  const employeeName = useAppSelector(({ user }) => user.name);
  const isNews = ({ id }: CashCollection) => !known.current.has(id);
  const create = useCreateOnce<NewCashCollection, CashCollection>({
    name: 'cash order',
    what: 'đơn thu hộ',
    news: cashNews,
    idOf: ({ id }) => id,
    // Whatever was there before was found and accepted by then.
    looksFirst: false,
    isOwn: (order, input) => isNews(order) && isOrderOf(order, input, employeeName),
    loadPage: async ({ page }, input) => (page === 1 ? findOrdersOfDays(input) : []),
    check: async (input) => {
      const news = (await findOrdersOfDays(input)).filter(isNews);
      if (news.length === 0) return;
      // The list below was loaded before that.
      cashNews.tell();
      throw new RecordedBeforeError(news);
    },
    send: createCashOrder,
  });
  return { create, accept: (orders) => orders.forEach(({ id }) => known.current.add(id)) };
}
