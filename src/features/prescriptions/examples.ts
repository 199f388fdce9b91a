import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { PrescriptionRoutes } from './routes';

export const usedBy = 'pharmacist';

const picture = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" width="300" height="400"><rect width="300" height="400" fill="#dde6f2"/></svg>')}`;
const image = { uri: picture, filename: 'toa-thuoc.jpg' };

export const prescriptionExamples: RouteExamples<PrescriptionRoutes> = {
  ORDER_DETAIL_NEW_SCREEN: { uid: 'dt-1' },
  ORDER_CREATE_NEW_SCREEN: { image },
  PRODUCT_IN_PRESCRIPTION_SCREEN: {
    products: [
      {
        sku: '',
        name: 'Paracetamol 500mg',
        quantity: '20',
        status: 2,
        reasonStatus: 5,
        reason: 'Khác',
        image: '',
      },
    ],
    onSelectedProducts: () => {},
  },
  SEARCH_PRODUCT_IN_PRESCRIPTION_SCREEN: { selectedProduct: () => {} },
  PrescriptionOrderDetailScreen: { db_id: 1 },
  OrderEditScreen: { image },
};
