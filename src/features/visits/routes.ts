import type { RouteTable } from '@/navigation/ScreenLoader';

import type { ASMCalendarParams } from './ASMCalendarScreen';
import type { RejectionParams } from './confirm/RejectRegionalPharmacistScreen';

export interface VisitRoutes {
  AsmDetailScreen: undefined;
  ASMCalendarScreen: ASMCalendarParams;
  ListConfirmRegionalPharmacistScreen: undefined;
  RejectRegionalPharmacistScreen: RejectionParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends VisitRoutes {}
}

export const visitRoutes: RouteTable<VisitRoutes> = {
  AsmDetailScreen: async () => (await import('./own/AsmDetailScreen')).AsmDetailScreen,
  ASMCalendarScreen: async () => (await import('./ASMCalendarScreen')).ASMCalendarScreen,
  ListConfirmRegionalPharmacistScreen: async () =>
    (await import('./confirm/ListConfirmRegionalPharmacistScreen')).ListConfirmRegionalPharmacistScreen,
  RejectRegionalPharmacistScreen: async () =>
    (await import('./confirm/RejectRegionalPharmacistScreen')).RejectRegionalPharmacistScreen,
};
