import type {
  CashCompletion,
  CashDriver,
  CashListPage,
  NewCashCollection,
} from '@/store/cash/CashCollection';

import { cleanObject } from '../cleanObject';
import { apiCash } from '../rest/clients';

export interface DriverSearch {
  search: string;
  page: number;
  pageSize: number;
  partnerId: number;
}

interface DriverScan {
  /** The order's number at the courier company. */
  tracking_id: number | string;
  /** What the driver's code says. */
  qr_data: string;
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

  getCashCollectionOrder: ({ id }: { id: number }) => apiCash.get({ query: `/cash-collections/${id}` }),

  createCashCollectOrder: ({ input }: { input: NewCashCollection }) =>
    apiCash.post({ query: '/cash-collections', variables: input }),

  continueCompleteOrder: ({ id, input }: { id: number; input: CashCompletion }) =>
    apiCash.patch({ query: `/cash-collections/${id}`, variables: input }),

  cancelCashCollectOrder: ({ id, input }: { id: number; input: { reason: string } }) =>
    apiCash.post({ query: `/cash-collections/${id}/cancel`, variables: input }),

  syncToGhtk: ({ id }: { id: number }) => apiCash.get({ query: `/cash-collections/${id}/sync-to-ghtk` }),

  scanQrCodeGhtk: (variables: DriverScan) =>
    apiCash.post({ query: '/cash-collections/scan-qrcode-ghtk', variables }),

  getPharmacies: ({ store_id }: { store_id: string }) =>
    apiCash.get({ query: '/pharmacies', variables: { store_id, platform: 'mobile' } }),

  getPartners: () => apiCash.get({ query: '/partners' }),

  getDriver: (variables: DriverSearch) => apiCash.get({ query: '/drivers', variables }),

  addNewDriver: (variables: CashDriver) => apiCash.post({ query: '/drivers', variables }),
};
