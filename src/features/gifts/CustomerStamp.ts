import { graphql } from 'relay-runtime';

import type { MarketingCustomerStampQuery } from '@/__generated__/MarketingCustomerStampQuery.graphql';

graphql`
  fragment GiftCustomerFields on AppUser {
    db_id
    name
    phone
    code
    avatar
  }
`;

graphql`
  fragment CustomerStampFields on MarketingCustomerStamp {
    id
    db_id
    user_id
    stamp
    created_at
    used_stamp
    total_stamp
    exchange_quantity
    user {
      ...GiftCustomerFields @relay(mask: false)
    }
  }
`;

export const customerStampQuery = graphql`
  query MarketingCustomerStampQuery($id: Int) {
    marketingCustomerStamp(id: $id) {
      ...CustomerStampFields @relay(mask: false)
    }
  }
`;

/** A loyal customer, and the stamps that can be exchanged for gifts. */
export type CustomerStamp = NonNullable<MarketingCustomerStampQuery['response']['marketingCustomerStamp']>;

export type GiftCustomer = NonNullable<CustomerStamp['user']>;

/** One whose number is known: by it they are sent a code and given gifts. */
export type KnownCustomer = GiftCustomer & { db_id: number };

export const isKnown = (user: GiftCustomer | null | undefined): user is KnownCustomer => user?.db_id != null;
