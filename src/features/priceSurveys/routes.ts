import type { RouteTable } from '@/navigation/ScreenLoader';

import type { EditPriceParams } from './form/EditPriceProductSurveyScreen';
import type { AddressSearchParams } from './form/SearchAddressGooogleScreen';
import type { SetPriceParams } from './form/SetPriceProductSurveyScreen';
import type { SurveyProductParams } from './product/SurveyProduct';

export interface PriceSurveyRoutes {
  ListProductSurveyScreen: undefined;
  ScanProductScreen: SurveyProductParams;
  SearchProductSurveyScreen: SurveyProductParams;
  SetPriceProductSurveyScreen: SetPriceParams;
  EditPriceProductSurveyScreen: EditPriceParams;
  SearchAddressGooogleScreen: AddressSearchParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends PriceSurveyRoutes {}
}

export const priceSurveyRoutes: RouteTable<PriceSurveyRoutes> = {
  ListProductSurveyScreen: async () =>
    (await import('./list/ListProductSurveyScreen')).ListProductSurveyScreen,
  ScanProductScreen: async () => (await import('./product/ScanProductScreen')).ScanProductScreen,
  SearchProductSurveyScreen: async () =>
    (await import('./product/SearchProductSurveyScreen')).SearchProductSurveyScreen,
  SetPriceProductSurveyScreen: async () =>
    (await import('./form/SetPriceProductSurveyScreen')).SetPriceProductSurveyScreen,
  EditPriceProductSurveyScreen: async () =>
    (await import('./form/EditPriceProductSurveyScreen')).EditPriceProductSurveyScreen,
  SearchAddressGooogleScreen: async () =>
    (await import('./form/SearchAddressGooogleScreen')).SearchAddressGooogleScreen,
};
