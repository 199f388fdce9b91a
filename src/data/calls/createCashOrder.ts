import type { NewCashCollection } from '@/store/cash/CashCollection';

import { cashCollectionApi } from './cashCollectionApi';
import { readCashAnswer } from './readCashAnswer';

/** Makes an order of what a store has counted. Whoever asks sees to it that this happens once. */
export const createCashOrder = (input: NewCashCollection) =>
  readCashAnswer(cashCollectionApi.createCashCollectOrder({ input }), {
    pick: ({ data }) => data?.cashCollection,
    // With 403 the service refuses this one order, and says why.
    isDenied: (status): status is 401 => status === 401,
  });
