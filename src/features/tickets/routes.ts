import { createElement, type ComponentType } from 'react';

import type { RouteTable, ScreenLoader } from '@/navigation/ScreenLoader';

import type { TicketFilterParams } from './list/TicketFilterScreen';
import type { TicketDetailParams, TicketKind } from './TicketKind';

export interface TicketRoutes {
  ListRequest: undefined;
  RequestDetail: TicketDetailParams;
  RequestFilterScreen: TicketFilterParams;

  WHRequestList: undefined;
  WHRequestDetail: TicketDetailParams;
  WHFilterScreen: TicketFilterParams;

  HotlineRequestList: undefined;
  HotlineRequestDetail: TicketDetailParams;
  HotlineFilterScreen: TicketFilterParams;

  ReportOOSRequestList: undefined;
  ReportOOSRequestDetail: TicketDetailParams;
  ReportOOSFilterScreen: TicketFilterParams;

  CSRequestList: undefined;
  CSRequestDetail: TicketDetailParams;
  CSFilterScreen: TicketFilterParams;

  // Nothing in the app leads to it yet.
  SatisfactionSurveyScreen: undefined;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends TicketRoutes {}
}

const maintenance = async () => (await import('./kinds/maintenance')).maintenance;
const warehouse = async () => (await import('./kinds/warehouse')).warehouse;
const hotline = async () => (await import('./kinds/hotline')).hotline;
const outOfStock = async () => (await import('./kinds/outOfStock')).outOfStock;
const customerService = async () => (await import('./kinds/customerService')).customerService;

/** A screen that takes a kind, as a route's own screen. */
const screenOf =
  (loadScreen: () => Promise<ComponentType<{ kind: TicketKind }>>) =>
  (loadKind: () => Promise<TicketKind>): ScreenLoader =>
  async () => {
    const [Screen, kind] = await Promise.all([loadScreen(), loadKind()]);
    return function ScreenOfKind() {
      return createElement(Screen, { kind });
    };
  };

const list = screenOf(async () => (await import('./list/TicketList')).TicketList);
const detail = screenOf(async () => (await import('./detail/TicketDetail')).TicketDetail);
const filter = screenOf(async () => (await import('./list/TicketFilterScreen')).TicketFilterScreen);

export const ticketRoutes: RouteTable<TicketRoutes> = {
  ListRequest: list(maintenance),
  RequestDetail: detail(maintenance),
  RequestFilterScreen: filter(maintenance),

  WHRequestList: list(warehouse),
  WHRequestDetail: detail(warehouse),
  WHFilterScreen: filter(warehouse),

  HotlineRequestList: list(hotline),
  HotlineRequestDetail: detail(hotline),
  HotlineFilterScreen: filter(hotline),

  ReportOOSRequestList: list(outOfStock),
  ReportOOSRequestDetail: detail(outOfStock),
  ReportOOSFilterScreen: filter(outOfStock),

  CSRequestList: list(customerService),
  CSRequestDetail: detail(customerService),
  CSFilterScreen: filter(customerService),

  SatisfactionSurveyScreen: async () =>
    (await import('./survey/SatisfactionSurveyScreen')).SatisfactionSurveyScreen,
};
