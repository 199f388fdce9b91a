import { graphql } from 'relay-runtime';

import type { CreateMarketingStampExchangeMutation } from '@/__generated__/CreateMarketingStampExchangeMutation.graphql';
import type { GiftExchangeTabScreenHistoryQuery } from '@/__generated__/GiftExchangeTabScreenHistoryQuery.graphql';
import { postOperation } from '@/data/graphql/postOperation';
import { runOperation } from '@/data/graphql/runOperation';
import { agrees } from '@/data/once/agrees';
import { newestFirst } from '@/data/once/newestFirst';
import { sendOnce } from '@/data/once/sendOnce';

import type { KnownCustomer } from '../CustomerStamp';
import { exchangesQuery, type StampExchange } from '../exchangesQuery';

/** The record store would keep the one-time code among the names of its fields, so this goes past it. */
const create = postOperation<CreateMarketingStampExchangeMutation>(graphql`
  mutation CreateMarketingStampExchangeMutation(
    $user_id: Int!
    $gift_id: Int!
    $store_id: Int!
    $verify_code: String!
  ) {
    createMarketingStampExchange(
      user_id: $user_id
      gift_id: $gift_id
      store_id: $store_id
      verify_code: $verify_code
    ) {
      db_id
      created_at
      stamp
    }
  }
`);

interface Wanted {
  customer: KnownCustomer;
  employeeName: string | undefined;
  gift_id: number;
  store_id: number;
  verify_code: string;
}

export interface Exchanged {
  /** What it took. */
  stamp: number | null | undefined;
  /** An earlier exchange, whose answer had got lost: nothing was sent now. */
  earlier?: StampExchange;
}

/** The newest exchanges, at least all after this one. Of a customer without a phone number, those of everybody. */
const loadExchanges = ({ phone }: KnownCustomer, after?: number) =>
  newestFirst(
    async (place) =>
      (
        await runOperation<GiftExchangeTabScreenHistoryQuery>(exchangesQuery, {
          ...place,
          phone: phone?.[0] ?? '',
        })
      ).appMarketingStampExchange ?? [],
    ({ db_id }) => db_id,
    after,
  );

/**
 * Hands out a gift for a customer's stamps, once. What an exchange without an answer led to is looked up before
 * anything else is sent for this customer, whichever gift it was, also after the app was started anew.
 */
export async function exchangeStamps({ customer, employeeName, ...wanted }: Wanted): Promise<Exchanged> {
  let isSent = false;
  const { result } = await sendOnce<Exchanged>({
    name: `gift for customer ${customer.db_id}`,
    // Whatever was asked for, it is the one gift that this customer waits for.
    content: null,
    begin: async () => (await loadExchanges(customer))[0]?.db_id ?? 0,
    send: async () => {
      isSent = true;
      const { createMarketingStampExchange: exchange } = await create({
        user_id: customer.db_id,
        ...wanted,
      });
      return exchange && { stamp: exchange.stamp };
    },
    findDone: async (before) => {
      const employee = { name: employeeName };
      const sent = {
        marketingStampGift: { db_id: wanted.gift_id },
        store: { db_id: wanted.store_id },
        employee,
      };
      const done = (await loadExchanges(customer, Number(before))).find(
        (exchange) =>
          exchange.db_id > Number(before) &&
          exchange.user_id === customer.db_id &&
          // What got lost earlier may have been another gift, at another store.
          agrees(exchange, isSent ? sent : { employee }),
      );
      return done && { stamp: done.stamp, earlier: isSent ? undefined : done };
    },
    unclear:
      'Mất kết nối nên chưa rõ khách đã đổi được quà hay chưa. Khi có mạng, bạn cứ xác nhận lại: tem của khách không bị trừ hai lần.',
  });
  return result;
}
