import { graphql } from 'relay-runtime';

import type { GiftExchangeSearchResultScreenQuery } from '@/__generated__/GiftExchangeSearchResultScreenQuery.graphql';
import type { SyncCustomerInformationMutation } from '@/__generated__/SyncCustomerInformationMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { fingerprint } from '@/data/once/fingerprint';
import { hasRun } from '@/data/once/hasRun';
import { sendOnce } from '@/data/once/sendOnce';

export const customerByPhoneQuery = graphql`
  query GiftExchangeSearchResultScreenQuery($phone: String!) {
    marketingCustomerStamp(phone: $phone) {
      ...CustomerStampFields @relay(mask: false)
    }
  }
`;

const mutation = graphql`
  mutation SyncCustomerInformationMutation($phone: String!) {
    syncCustomerInformation(phone: $phone) {
      db_id
      phone_number
    }
  }
`;

/** Brings a customer's account over from the customer app, where it has just been opened. */
export const syncCustomer = (phone: string) =>
  sendOnce<object | true>({
    name: `customer ${fingerprint(phone)}`,
    content: null,
    // The account may take a while to come over, and until then there is nothing to tell of it.
    send: async () => hasRun(await runOperation<SyncCustomerInformationMutation>(mutation, { phone })),
    findDone: async () =>
      (await runOperation<GiftExchangeSearchResultScreenQuery>(customerByPhoneQuery, { phone }))
        .marketingCustomerStamp,
  });
