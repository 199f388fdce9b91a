import { giftExamples } from '@/features/gifts/examples';
import type { RouteName, RouteParams } from '@/store/nav/RouteParams';

import { openScreen } from '../../jest/openScreen';
import { loseFirstRecords } from '../../jest/phone';
import { withBackend } from '../../jest/withBackend';

withBackend('storeManager');

test.each<[RouteName, string | RegExp, object?]>([
  ['CASH_COLLECT_LIST_SCREEN', '#1002'],
  ['CAMPAIN_SCREEN', 'Vitamin mùa tựu trường'],
  ['DETAIL_CAMPAIN_SCREEN', '#1 Dán poster cửa ra vào', { uid: 'campaign-1' }],
  ['DETAIL_KPI_PERSONAL_NEW_SCREEN', 'Số giao dịch'],
  ['StaffCommissionScreen', /^Tháng \d+-\d+$/],
  ['SiteMapScreen', '1. Khi nào tôi nhận được tiền thưởng?'],
  ['HOTLINE_REQUEST_DETAIL_NEW_SCREEN', /^Tổng tiền/, { item: { id: 135 } }],
  ['NOTIFICATION_NEW_SCREEN', 'Yêu cầu bảo trì đã được tiếp nhận'],
  ['ListTFTrackingNewScreen', /^ITRF/],
  ['GiftExchangeDetailScreen', /^Hộp chia thuốc/, giftExamples.GiftExchangeDetailScreen],
  ['POG_SCREEN', 'K02'],
  ['PogNewScreen', 'K02'],
  ['NotificationScreen', 'Ca làm việc đã được duyệt'],
])(
  'a record that its service could not give costs %s none of the others',
  async (name, text, params = {}) => {
    loseFirstRecords();
    const app = await openScreen(name, params as RouteParams[typeof name]);
    await app.see(text);
  },
);
