import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { PriceSurveyRoutes } from './routes';

export const usedBy = 'pharmacist';

export const priceSurveyExamples: RouteExamples<PriceSurveyRoutes> = {
  ScanProductScreen: { onSelectProduct: () => {} },
  SearchProductSurveyScreen: { onSelectProduct: () => {} },
  SetPriceProductSurveyScreen: {
    product: {
      name: 'Ibuprofen 400mg',
      erp_sku: 'P00002',
      images: null,
      productVariants: [
        { unit: 'Hộp', unit_code: 'HOP', price: 120_000 },
        { unit: 'Vỉ', unit_code: 'VI', price: 12_000 },
      ],
    },
    onAddNewProduct: () => {},
  },
  EditPriceProductSurveyScreen: {
    item: {
      uid: 'ps-1',
      db_id: 1,
      product: { name: 'Ibuprofen 400mg', sku: 'P00002', price: 120_000, unit_name: 'Hộp' },
      competitor_id: 1,
      competitor_name: 'Nhà Thuốc An Nhiên',
      competitor_price: 118_000,
      competitor_discount_price: 110_000,
      store_id: 500,
      store_address: '12 Lê Lợi',
      sale_status: 0,
      can_modify: 1,
    },
    onAddNewProduct: () => {},
  },
  SearchAddressGooogleScreen: { onSelectAddress: () => {} },
};
