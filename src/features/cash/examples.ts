import type { RouteExamples } from '@/navigation/ScreenLoader';
import type { CashCollection } from '@/store/cash/CashCollection';

import { noHandOver } from './handOver/HandOverDraft';
import type { CashRoutes } from './routes';

export const usedBy = 'storeManager';

const takings = { date: '2026-01-05', offlineRevenue: 8_000_000, onlineRevenue: 0, payoo: 0, other: 0 };

const order: CashCollection = {
  id: 1002,
  store: 'HCM001',
  storeCode: 'HCM001',
  storeAddress: 'HCM001',
  asmId: null,
  asmName: '',
  status: 'new',
  revenueDetails: [{ ...takings, total: 8_000_000 }],
  revenuedenomination: [{ name: 'numOf500kNotes', number: 16 }],
};

export const cashExamples: RouteExamples<CashRoutes> = {
  SEARCH_STORE_CASH_SCREEN: { onSelectStore: () => {} },
  DRIVER_INFO_ADD_SCREEN: {
    params: {
      data: {
        storeCode: 'HCM001',
        storeAddress: 'HCM001',
        asmId: null,
        asmName: '',
        note: '',
        revenueDetails: [takings],
        revenuedenomination: { numOf500kNotes: 16 },
      },
      creation: { create: () => Promise.reject(), accept: () => {} },
      handOver: noHandOver,
      onHandOver: () => {},
      goBack: () => {},
    },
  },
  SEARCH_DRIVER_SCREEN: { partner: { id: 1, name: 'Giao Nhanh 24' } },
  DriverScanScreen: { onScanReceipt: () => {} },
  CASH_COLLECT_DETAIL_SCREEN: { ...order, userGetMe: { storeManagerStores: [{ code: 'HCM001' }] } },
  CollecterInfoUpdateScreen: { params: { data: order, goBack: () => {} } },
};
