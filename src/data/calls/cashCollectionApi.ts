import type {
  CashCompletion,
  CashDriver,
  CashListPage,
  NewCashCollection,
} from '@/store/cash/CashCollection';

import { cleanObject } from '../cleanObject';
import { apiCash } from '../rest/clients';

interface DriverSearch {
  search: string;
  page: number;
  pageSize: number;
  partnerId: number;
}

/** The cash-collection service. Its calls never reject: they give the answer as it came. */
export const cashCollectionApi = {
  getCashCollectionOrders: ({ page, limit, filter }: CashListPage) =>
    apiCash.get({
      query: '/cash-collections',
      variables: cleanObject({
        page,
        pageSize: limit,
        storeCode: filter?.store,
        asmId: filter?.asm_id,
        statuses: filter?.status?.join(','),
        createdFrom: filter?.createdAt?.gte,
        createdTo: filter?.createdAt?.lte,
        revenueDateFrom: filter?.revenuedAt?.gte,
        revenueDateTo: filter?.revenuedAt?.lte,
        id: filter?.search,
      }),
    }),

  createCashCollectOrder: ({ input }: { input: NewCashCollection }) =>
    apiCash.post({ query: '/cash-collections', variables: input }),

  continueCompleteOrder: ({ id, input }: { id: number; input: CashCompletion }) =>
    apiCash.patch({ query: `/cash-collections/${id}`, variables: input }),

  cancelCashCollectOrder: ({ id, input }: { id: number; input: { reason: string } }) =>
    apiCash.post({ query: `/cash-collections/${id}/cancel`, variables: input }),

  getPartners: () => apiCash.get({ query: '/partners' }),

  getDriver: (variables: DriverSearch) => apiCash.get({ query: '/drivers', variables }),

  addNewDriver: (variables: CashDriver) => apiCash.post({ query: '/drivers', variables }),
};
