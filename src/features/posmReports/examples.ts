import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { PosmReportRoutes } from './routes';

export const usedBy = 'storeManager';

const campaign = {
  id: 700,
  name: 'Vitasona - Đề kháng khoẻ mùa lạnh',
  brands: [{ name: 'Vitasona' }],
  start_time: '2026-12-01',
  end_time: '2027-01-31',
};

export const posmReportExamples: RouteExamples<PosmReportRoutes> = {
  DETAIL_REPORT_NEW_SCREEN: {
    item: {
      name_vi: 'Hộp đèn mặt tiền',
      positions: [
        { name: 'Hộp đèn mặt tiền 1', isBooked: true, campaign: [campaign] },
        { name: 'Hộp đèn mặt tiền 2', isBooked: false, campaign: [] },
      ],
    },
  },
  PosmCampaignDetailScreen: {
    item: {
      ...campaign,
      images_campaign: [{ image_url: '/pictures/Poster.svg' }],
      advertising_license: '1200/2026/XNQC-ATTP',
      license_start_time: '2026-10-01',
      company: { name: 'Công ty Dược phẩm Vitasona' },
      receiving_status: 0,
      status: 1,
    },
  },
  POSM_CAMPAIN_REPORT_SCREEN: { item: campaign },
  CONFIRM_DELIVERY_POSM_SCREEN: { item: campaign },
  DETAIL_DELIVERY_POSM_SCREEN: { item: { id: 101000 } },
};
