import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { GiftRoutes } from './routes';

export const usedBy = 'pharmacist';

const user = {
  db_id: 70_001,
  name: 'Nguyễn Thị Thu Thảo',
  phone: ['0903100001'],
  code: 'TLQ100001',
  avatar: null,
};

export const giftExamples: RouteExamples<GiftRoutes> = {
  GiftExchangeDetailScreen: {
    marketingCustomerStamp: {
      id: 'MarketingCustomerStamp-1',
      db_id: 1,
      user_id: user.db_id,
      total_stamp: 24,
      used_stamp: 5,
      stamp: 19,
      exchange_quantity: 1,
      created_at: '2026-01-05 08:00:00',
      user,
    },
  },
  SCAN_OTP_SCREEN: { onBackFromScanOTP: () => {} },
  GiftHistoryDetailScreen: {
    item: {
      id: 'MarketingStampExchange-1',
      db_id: 1,
      user_id: user.db_id,
      stamp: 5,
      created_at: '2026-03-03 10:20:00',
      marketingStampGift: {
        id: 'MarketingStampGift-1',
        db_id: 1,
        name: 'Khăn mặt cotton',
        stamp: 5,
        image: null,
      },
      store: null,
      employee: null,
      user,
    },
  },
};
