import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { ToteRoutes } from './routes';

export const usedBy = { TabBarcodeWHScreen: 'warehouse' };

const totes = [
  { tote_id: 'S10025', type: 'S', from_location: 'HCM001', to_location: 'KHO-HCM', seal_number: '700025' },
  { tote_id: 'S10026', type: 'S', from_location: 'HCM001', to_location: 'KHO-HCM', seal_number: '700026' },
  { tote_id: 'L10027', type: 'L', from_location: 'HCM001', to_location: 'KHO-HCM', seal_number: '700027' },
  { tote_id: 'C10029', type: 'Carton', from_location: 'HCM001', to_location: 'KHO-HCM', seal_number: null },
];

export const toteExamples: RouteExamples<ToteRoutes> = {
  SCAN_DRIVER_CODE_SCREEN: { storeTotesScaned: () => {} },
  TOTE_INFO: {
    data: {
      data: {
        type_s_quantity: 2,
        type_l_quantity: 1,
        type_c_quantity: 1,
        total_quantity: 4,
        type_view: 'scan_out',
        totes,
      },
      driverCode: '51C-123.45',
    },
  },
  ToteViewList: { data: totes },
};
