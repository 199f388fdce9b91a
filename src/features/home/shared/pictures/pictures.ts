import { box, circle } from './shapes';

/**
 * A picture on a grid of 24 by 24: first its body, which is tinted and outlined, then the lines upon it.
 * Keep to whole and half steps and to one thing a picture, so that a new one looks like its neighbours.
 */
type Picture = readonly [body: string, lines: string];

const poster = box(4, 3, 16, 13);
const posterLegs = 'M9 16l-2.5 5M15 16l2.5 5';
const clipboard = box(4.5, 4.5, 15, 17, 2);
const clip = 'M9 4.5V3h6v1.5a1.5 1.5 0 0 1-1.5 1.5h-3A1.5 1.5 0 0 1 9 4.5z';
const corners =
  'M3 7.5V5a2 2 0 0 1 2-2h2.5M16.5 3H19a2 2 0 0 1 2 2v2.5M21 16.5V19a2 2 0 0 1-2 2h-2.5M7.5 21H5a2 2 0 0 1-2-2v-2.5';
const awning = 'M5 3h14l2 5.5a3 3 0 0 1-6 0a3 3 0 0 1-6 0a3 3 0 0 1-6 0z';
const shopWalls = 'M4.5 11.5V21h15v-9.5';
const pin = 'M12 21.5c-4.5-4.5-7-8-7-11.5a7 7 0 0 1 14 0c0 3.5-2.5 7-7 11.5z';
const lorry = 'M2.5 5.5h11.5v11.5h-11.5zM14 9.5h4l3.5 3.5v4h-7.5z';

export const pictures = {
  // Marketing
  icon_pog: [box(3, 3, 18, 18), 'M3 12h18M6.5 12V7.5h3V12M12.5 12V6h4.5v6M6.5 21v-5.5h5V21M14.5 21v-4h3v4'],
  posm: [poster, `${posterLegs}M12 6l1.1 2.3 2.5.3-1.8 1.7.45 2.5L12 11.6l-2.25 1.2.45-2.5-1.8-1.7 2.5-.3z`],
  posm_new: [poster, `${posterLegs}M12 6v7M8.5 9.5h7`],
  posm_photo: [poster, `${posterLegs}M7.5 8h2l1-1.5h3l1 1.5h2v5h-9z${circle(12, 10.4, 1.2)}`],
  posm_report: [poster, `${posterLegs}M7.5 7h9M7.5 9.5h9M7.5 12h5`],
  posm_confirm: [poster, `${posterLegs}M8.5 9.5l2.5 2.5 4.5-5`],
  ic_gift_tem: [
    'M4.5 11h15v10h-15zM3 7h18v4H3z',
    'M12 7v14M12 7C10 7 7.5 6.5 7.5 4.5S10.5 2.5 12 7c1.5-4.5 4.5-4.5 4.5-2.5S14 7 12 7z',
  ],
  refund: [
    circle(12, 12, 5.5),
    `${circle(11.4, 13, 1.5)}M12.9 8.8v5.7M11.4 10.3h3M3 11a9 9 0 0 1 15.5-5.5M19 2.5v3.5h-3.5M21 13a9 9 0 0 1-15.5 5.5M5 21.5V18h3.5`,
  ],
  voucher: ['M3 6h18v4a2 2 0 0 0 0 4v4H3v-4a2 2 0 0 0 0-4z', 'M14.5 9.5l-5 5M9.5 9.5v.1M14.5 14.5v.1'],

  // Nhân sự
  icon_checkin: [circle(12, 12, 9), 'M12 6.5V12l3.5 2.5'],
  mange_work_hour: [box(3, 4.5, 18, 16.5, 2), 'M3 9.5h18M8 2.5v4M16 2.5v4M12 12v3.5h3'],
  icon_dayoff: [
    'M3 12a9 9 0 0 1 18 0c-2-1.5-4-1.5-6 0c-2-1.5-4-1.5-6 0c-2-1.5-4-1.5-6 0z',
    'M12 3V2M12 11v8a2.5 2.5 0 0 1-5 0',
  ],
  xac_nhan_dskv: [`${circle(10, 7, 4)}M2.5 21c0-4.5 3-7 7.5-7s7.5 2.5 7.5 7z`, 'M16 9.5l2 2 3.5-4'],
  ic_history_work: [
    `M17 10V5a2 2 0 0 0-2-2H5a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h5.5${circle(16.5, 16.5, 5)}`,
    'M6.5 7.5h7M6.5 11h3M16.5 14v2.5l2 1',
  ],
  ico_menu_violate: ['M12 3l9.5 17.5h-19z', 'M12 9.5v5M12 17.4v.1'],
  ic_kpi: ['M3 18a9.5 9.5 0 1 1 18 0z', 'M12 15l4-5M6.5 13.5h.5M8.5 9.5l.3.3M12 7.8v.5'],

  // Hỗ trợ cửa hàng
  icon_maintain: [
    'M21 6.5a5.5 5.5 0 0 1-7 7l-7 7a2.5 2.5 0 0 1-3.5-3.5l7-7a5.5 5.5 0 0 1 7-7L14 6.5l.5 3 3 .5z',
    '',
  ],
  icon_WH: ['M2.5 9L12 3.5 21.5 9v12h-19z', 'M7 21v-8.5h10V21M7 16.5h10'],
  hotline: [
    'M3 13.5h3.5V20H5a2 2 0 0 1-2-2zM21 13.5h-3.5V20H19a2 2 0 0 0 2-2z',
    'M3 13.5V12a9 9 0 0 1 18 0v1.5M18.5 20c0 1.5-2 2-5 2',
  ],
  icon_bill: [
    'M5 2.5h14v19l-2.3-1.5-2.35 1.5L12 20l-2.35 1.5L7.3 20 5 21.5z',
    'M8.5 7h7M8.5 10.5h7M8.5 14h3.5',
  ],
  report_oos: ['M3.5 9.5h17V21h-17z', 'M3.5 9.5L6 4h12l2.5 5.5M9.5 13l5 5M14.5 13l-5 5'],
  bgFastDelivery: [
    `${circle(6, 18, 3)}${circle(18.5, 18, 3)}M3 7h7v5H3z`,
    'M9 18h6.5c0-3 .5-4.5 2-6L16 5.5h-2.5M4 15h7l2-3h4.5',
  ],
  bgCampaign: ['M4 9h4l10-5.5v15L8 13.5H4z', 'M8 13.5l1.5 7h3l-1.3-5.5M21 9v4'],
  check_list: [box(3.5, 3, 17, 18, 2), 'M6.5 8l1.3 1.3L10 6.8M6.5 14.5l1.3 1.3 2.2-2.5M13 8.5h4.5M13 15h4.5'],

  // Đơn thuốc
  create_order: ['M5 2.5h9.5L19 7v14.5H5z', 'M14.5 2.5V7H19M12 10.5v7M8.5 14h7'],

  // Đào tạo
  icon_trainging: [box(3, 3.5, 18, 12), 'M12 15.5V18M8 21.5l4-3.5 4 3.5M8.5 9.5l2.5 2.5 4.5-5'],
  student: ['M12 4L1.5 9.5 12 15l10.5-5.5z', 'M6 12v5c2 2.3 10 2.3 12 0v-5M22.5 9.5V16'],
  training_route: [
    `${circle(6, 18.5, 2.5)}${circle(18, 5.5, 2.5)}`,
    'M8.5 18.5h8a3.25 3.25 0 0 0 0-6.5h-9a3.25 3.25 0 0 1 0-6.5h8',
  ],

  // Thị trường
  icon_product: [
    'M7.5 7h9c1.5 1 2 2 2 4v8.5a2 2 0 0 1-2 2h-9a2 2 0 0 1-2-2V11c0-2 .5-3 2-4z',
    'M7 2.5h10V7H7zM12 11.5v6M9 14.5h6',
  ],
  market_price: ['M12.5 2.5h9v9l-10 10-9-9z', `${circle(17.2, 6.8, 1.2)}M8 12.5l3.5 3.5`],
  noun_exchange: [
    'M6 2.5h12c0 5-1.5 7-4.5 9.5 3 2.5 4.5 4.5 4.5 9.5H6c0-5 1.5-7 4.5-9.5C7.5 9.5 6 7.5 6 2.5z',
    'M4.5 2.5h15M4.5 21.5h15M9 7h6',
  ],
  visitor: [box(4, 6, 16, 15.5, 2), `M12 2.5v5${circle(12, 12, 2)}M8 18.5c0-2 1.5-3 4-3s4 1 4 3`],
  stock_nearby: [
    circle(10.5, 10.5, 7.5),
    'M16 16l5.5 5.5M7 8.5l3.5-2 3.5 2v4l-3.5 2-3.5-2zM7 8.5l3.5 2 3.5-2M10.5 10.5v4',
  ],

  // Báo cáo
  icon_report: ['M4 13h4v8H4zM10 8h4v13h-4zM16 3h4v18h-4z', 'M2.5 21h19'],
  ic_store_report: [awning, `${shopWalls}M8.5 18.5v-2M12 18.5V14M15.5 18.5v-3.5`],
  ic_bi_request: ['M10.5 4a8.5 8.5 0 1 0 9 9h-9z', 'M14 2.5a8 8 0 0 1 7.5 7H14z'],

  // Bất động sản
  ic_matbang: [box(3, 3, 18, 18), 'M3 10h7V3M10 10v2.5M10 16v5M14.5 21v-6.5H21'],
  bi_request: [pin, 'M8.5 10L12 7l3.5 3M9.5 9.5v4h5v-4'],
  competitor_store: [awning, `${shopWalls}M8 21v-6h4v6M15 15h1.5v2.5H15z`],

  // Kho
  ic_scan_wh: [box(7, 7, 10, 10, 1), `${corners}M9.5 9.5v5M12 9.5v5M14.5 9.5v5`],
  stock_location: [pin, box(9, 7, 6, 6, 0.5)],
  ico_scan_tote: ['M6 9.5h12l-1.5 8h-9z', `${corners}M9 9.5l1.5-3h3l1.5 3M10.5 12.5v2M13.5 12.5v2`],
  icon_tf: [box(8, 8.5, 8, 7, 1), 'M3 4.5h15M15.5 2L18 4.5 15.5 7M21 19.5H6M8.5 17L6 19.5 8.5 22M12 7.5v3'],
  tote_delivery: [lorry, `${circle(7, 18, 2)}${circle(17.5, 18, 2)}`],

  // Kiểm kê
  icon_checksum: ['M8 3h8v8H8zM3 13h8.5v8H3zM12.5 13H21v8h-8.5z', 'M12 3v2.5M7.25 13v2.5M16.75 13v2.5'],
  icon_qaqc: ['M12 2.5l8 3v6c0 5-3 8-8 10-5-2-8-5-8-10v-6z', 'M8.5 12l2.5 2.5 4.5-5'],
  ic_audit: [box(4.5, 2.5, 15, 19, 2), 'M8 6h8v3.5H8zM8.5 13h.1M12 13h.1M15.5 13h.1M8.5 17h.1M12 17h3.6'],
  asm_qaqc: [clipboard, `${clip}${circle(12, 11, 2)}M8 17.5c0-2 1.5-3 4-3s4 1 4 3`],
  ico_menu_audit_nso: [awning, `${shopWalls}M9 16l2.2 2.2L15 14`],
  asp_qaqc: [clipboard, `${clip}M12 9.5v7M8.5 13h7`],
  nso_qaqc: [clipboard, `${clip}M8.5 13.5l2.5 2.5 4.5-5`],

  // Người ngoài công ty
  advertising: [box(2.5, 3, 19, 11), 'M7 14v7.5M17 14v7.5M6 7h7M6 10h4'],

  // Không phải tính năng
  user: [`${circle(12, 7.5, 4.5)}M3.5 21.5c0-4.5 3.5-7 8.5-7s8.5 2.5 8.5 7z`, ''],
  mulitie_users: [
    `${circle(8.5, 8.5, 4)}M1.5 21.5c0-4.5 2.5-7 7-7s7 2.5 7 7z`,
    'M14.5 4.8a4 4 0 0 1 0 7.4M17.5 15c3.2.8 5 3 5 6.5h-3.5',
  ],
  ic_alert_covid: [
    circle(12, 12, 6),
    `M12 6V2.5M10.5 2.5h3M12 18v3.5M10.5 21.5h3M6 12H2.5M2.5 10.5v3M18 12h3.5M21.5 10.5v3${circle(10, 10.5, 0.8)}${circle(14, 13.5, 0.8)}`,
  ],
} as const satisfies Record<string, Picture>;

export type PictureName = keyof typeof pictures;
