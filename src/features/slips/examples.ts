import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { SlipRoutes } from './routes';

export const usedBy = 'warehouse';

const slip = {
  db_id: 1,
  code: 'PX05032026.0907',
  status: 'New',
  db_status: 0,
  reported: false,
  apiPermissions: ['editWarehouseReceiveTransferTracking'],
  created_at: '2026-03-05 09:07:00',
  user: { db_id: 4, name: 'Phạm Văn Đức', avatar: null, license_plate_number: null },
  shipper: null,
  childrenWarehouseReceiveTransferTrackings: [
    {
      db_id: 2,
      store: {
        db_id: 101,
        name: '12 Lê Lợi',
        code: 'HCM001',
        province: 'TP. Hồ Chí Minh',
        district: 'Quận 1',
      },
      quantity: 4,
      large_plastic_quantity: 2,
      small_plastic_quantity: 0,
      description: null,
      db_status: 0,
      status: 'New',
      apiPermissions: [],
      created_at: '2026-03-05 09:07:00',
    },
  ],
};

export const slipExamples: RouteExamples<SlipRoutes> = {
  ExportChildScreen: { parentExport: slip },
  FilterExportWHScreen: { onFilter: () => {} },
  FilterImportWHScreen: { onFilter: () => {} },
  SearchAllDriverScreen: { onSelectDriver: () => {} },
};
