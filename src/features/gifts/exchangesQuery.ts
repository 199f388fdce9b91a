import { graphql } from 'relay-runtime';

import type { GiftExchangeTabScreenHistoryQuery } from '@/__generated__/GiftExchangeTabScreenHistoryQuery.graphql';
import type { RowOf } from '@/store/kit/RowOf';

/** The gifts that customers got for their stamps. An empty phone number asks for those of all customers. */
export const exchangesQuery = graphql`
  query GiftExchangeTabScreenHistoryQuery($limit: Int, $page: Int, $phone: String) {
    appMarketingStampExchange(limit: $limit, page: $page, phone: $phone) {
      id
      db_id
      user_id
      stamp
      created_at
      marketingStampGift {
        id
        db_id
        name
        stamp
        image
      }
      store {
        id
        db_id
        name
        code
        address
        images
      }
      employee {
        id
        db_id
        name
        position
        avatar
      }
      user {
        ...GiftCustomerFields @relay(mask: false)
      }
    }
  }
`;

export type StampExchange = RowOf<GiftExchangeTabScreenHistoryQuery, 'appMarketingStampExchange'>;

/** The most that the service gives at once. */
export const EXCHANGES_A_PAGE = 100;
