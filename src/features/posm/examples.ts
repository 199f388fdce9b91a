import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { PosmRoutes } from './routes';

export const usedBy = 'pharmacist';

const posm = {
  type: 0,
  Position: {
    id: 10101,
    name: 'Hộp đèn mặt tiền 1',
    channel: { name_vi: 'Hộp đèn mặt tiền', name_en: 'Front light box' },
    width: 240,
    height: 120,
    image_url: '/pictures/POSM.svg',
    images_actual: [],
  },
  Campaign: {
    name: 'Vitasona - Đề kháng khoẻ mùa lạnh',
    start_time: '2026-12-01',
    end_time: '2027-01-31',
    images_campaign: [{ image_url: '/pictures/Poster.svg' }],
    campaign_brands: [{ pdf_file_name: 'GPQC Vitasona.pdf', modified_pdf_file_url: '/posm/permits/1.pdf' }],
    pivot: { posm_qr_status: 0 },
  },
};

const position = {
  db_id: 10101,
  code: 'hcm001-vt01',
  vn_position_code: 'HCM001-VT01',
  status: 'Đã Dán QRCode',
  posm_status: 'Đã dán',
  width: 240,
  height: 120,
  description: 'Hộp đèn mặt tiền 1',
  position_description: 'In một mặt',
  images: ['/pictures/POSM.svg'],
  apiPermissions: ['removeMarketingPOSM', 'removeMarketingPOSMStorePositionQRCode'],
  marketingPOSM: null,
  latestMarketingPOSM: null,
  marketingPOSMTracking: null,
};
const coded = { marketingPOSMQRCode: { screen: 'posm', position }, code: 'hcm001-vt01', index: 0 };

export const posmExamples: RouteExamples<PosmRoutes> = {
  TAB_POSM_NEW_SCREEN: { posm, code: 'HCM001-VT01', index: 0 },
  CREATE_MAINTAIN_REQUEST_CREEN: { posm },
  TAB_POSM_SCREEN: coded,
  PositionPOSMScreen: coded,
  ImageslPOSMScreen: { ...coded, index: 1 },
  CREATE_IMAGE_POSM_SCREEN: { posm: coded.marketingPOSMQRCode, code: coded.code },
  AdvertisingScreen: { code: 'QC700' },
};
