import type { RouteTable } from '@/navigation/ScreenLoader';
import { screenOf } from '@/navigation/screenOf';

import type { TicketFilterParams } from './list/TicketFilterScreen';
import type { ContractorPickerParams } from './pickers/ContractorPicker';
import type { SuppliesPickerParams } from './pickers/SuppliesPicker';
import type { MissingProductParams } from './products/MissingProductScreen';
import type { CategoryPickerParams, TicketDetailParams, TicketStepParams } from './TicketKind';

export interface TicketRoutes {
  ListRequest: undefined;
  RequestDetail: TicketDetailParams;
  RequestInform: TicketStepParams;
  RequestComplete: TicketStepParams;
  RequestFilterScreen: TicketFilterParams;
  RequestCreate: undefined;
  RequestCategoryScreen: CategoryPickerParams;

  WHRequestList: undefined;
  WHRequestDetail: TicketDetailParams;
  WHRequestInform: TicketStepParams;
  WHRequestComplete: TicketStepParams;
  WHFilterScreen: TicketFilterParams;
  WHRequestCreate: undefined;
  CategoryWHScreen: CategoryPickerParams;

  HotlineRequestList: undefined;
  HotlineRequestDetail: TicketDetailParams;
  HotlineRequestInform: TicketStepParams;
  HotlineRequestComplete: TicketStepParams;
  HotlineFilterScreen: TicketFilterParams;
  HotlineRequestCreate: undefined;
  CategoryHotlineScreen: CategoryPickerParams;

  ReportOOSRequestList: undefined;
  ReportOOSRequestDetail: TicketDetailParams;
  ReportOOSRequestInform: TicketStepParams;
  ReportOOSRequestComplete: TicketStepParams;
  ReportOOSFilterScreen: TicketFilterParams;
  ReportOOSRequestCreate: undefined;
  ReportOOSProductScreen: MissingProductParams;
  CategoryReportOOSScreen: CategoryPickerParams;

  CSRequestList: undefined;
  CSRequestDetail: TicketDetailParams;
  CSRequestInform: TicketStepParams;
  CSRequestComplete: TicketStepParams;
  CSFilterScreen: TicketFilterParams;
  CSRequest: undefined;
  CategoryCSScreen: CategoryPickerParams;

  ContractorListScreen: ContractorPickerParams;
  SUPPLIES_LIST_SCREEN: SuppliesPickerParams;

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

const list = screenOf(async () => (await import('./list/TicketList')).TicketList);
const detail = screenOf(async () => (await import('./detail/TicketDetail')).TicketDetail);
const receive = screenOf(async () => (await import('./steps/ReceiveScreen')).ReceiveScreen);
const complete = screenOf(async () => (await import('./steps/CompleteScreen')).CompleteScreen);
const filter = screenOf(async () => (await import('./list/TicketFilterScreen')).TicketFilterScreen);
const form = screenOf(async () => (await import('./form/TicketForm')).TicketForm);
const categories = screenOf(async () => (await import('./pickers/CategoryPicker')).CategoryPicker);

export const ticketRoutes: RouteTable<TicketRoutes> = {
  RequestDetail: detail(maintenance),
  RequestInform: receive(maintenance),
  RequestComplete: complete(maintenance),
  RequestCreate: form(maintenance),
  RequestCategoryScreen: categories(maintenance),

  WHRequestList: list(warehouse),
  WHRequestDetail: detail(warehouse),
  WHRequestInform: receive(warehouse),
  WHRequestComplete: complete(warehouse),
  WHRequestCreate: form(warehouse),
  CategoryWHScreen: categories(warehouse),

  HotlineRequestDetail: detail(hotline),
  HotlineRequestInform: receive(hotline),
  HotlineRequestComplete: complete(hotline),
  HotlineRequestCreate: form(hotline),
  CategoryHotlineScreen: categories(hotline),

  ReportOOSRequestList: list(outOfStock),
  ReportOOSRequestDetail: detail(outOfStock),
  ReportOOSRequestInform: receive(outOfStock),
  ReportOOSRequestComplete: complete(outOfStock),
  ReportOOSRequestCreate: form(outOfStock),
  ReportOOSProductScreen: async () => (await import('./products/MissingProductScreen')).MissingProductScreen,
  CategoryReportOOSScreen: categories(outOfStock),

  CSRequestList: list(customerService),
  CSRequestDetail: detail(customerService),
  CSRequestInform: receive(customerService),
  CSRequestComplete: complete(customerService),
  CSRequest: form(customerService),
  CategoryCSScreen: categories(customerService),

  ContractorListScreen: async () => (await import('./pickers/ContractorPicker')).ContractorPicker,
  SUPPLIES_LIST_SCREEN: async () => (await import('./pickers/SuppliesPicker')).SuppliesPicker,

  // Nothing opens these.
  ListRequest: list(maintenance),
  RequestFilterScreen: filter(maintenance),
  WHFilterScreen: filter(warehouse),
  HotlineRequestList: list(hotline),
  HotlineFilterScreen: filter(hotline),
  ReportOOSFilterScreen: filter(outOfStock),
  CSFilterScreen: filter(customerService),
  SatisfactionSurveyScreen: async () =>
    (await import('./survey/SatisfactionSurveyScreen')).SatisfactionSurveyScreen,
};
