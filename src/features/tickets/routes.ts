import { createElement, type ComponentType } from 'react';

import type { RouteTable, ScreenLoader } from '@/navigation/ScreenLoader';

import type { TicketDetailParams, TicketKind } from './TicketKind';

export interface TicketRoutes {
  ListRequest: undefined;
  RequestDetail: TicketDetailParams;

  WHRequestList: undefined;
  WHRequestDetail: TicketDetailParams;

  HotlineRequestList: undefined;
  HotlineRequestDetail: TicketDetailParams;

  ReportOOSRequestList: undefined;
  ReportOOSRequestDetail: TicketDetailParams;

  CSRequestList: undefined;
  CSRequestDetail: TicketDetailParams;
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

export const ticketRoutes: RouteTable<TicketRoutes> = {
  ListRequest: list(maintenance),
  RequestDetail: detail(maintenance),

  WHRequestList: list(warehouse),
  WHRequestDetail: detail(warehouse),

  HotlineRequestList: list(hotline),
  HotlineRequestDetail: detail(hotline),

  ReportOOSRequestList: list(outOfStock),
  ReportOOSRequestDetail: detail(outOfStock),

  CSRequestList: list(customerService),
  CSRequestDetail: detail(customerService),
};
