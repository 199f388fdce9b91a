import type { RouteTable } from '@/navigation/ScreenLoader';

import type { VaccinationFormParams } from './register/RegisterVacxinScreen';

export interface VaccinationRoutes {
  INFO_VACXIN_SCREEN: undefined;
  REGISTER_VACXIN_SCREEN: VaccinationFormParams | undefined;
  UPDATE_VACXIN_SCREEN: VaccinationFormParams | undefined;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends VaccinationRoutes {}
}

export const vaccinationRoutes: RouteTable<VaccinationRoutes> = {
  INFO_VACXIN_SCREEN: async () => (await import('./status/InfoVacxinScreen')).InfoVacxinScreen,
  REGISTER_VACXIN_SCREEN: async () => (await import('./register/RegisterVacxinScreen')).RegisterVacxinScreen,
  UPDATE_VACXIN_SCREEN: async () => (await import('./update/UpdateVacxinScreen')).UpdateVacxinScreen,
};
