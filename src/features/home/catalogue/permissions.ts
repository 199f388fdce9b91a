import { AppPermission } from '@/config/AppPermission';
import type { MenuHomeEntry } from '@/store/home/menuHomeSlice';

import { MENUS_HOME } from './menusHome';

const features = [
  AppPermission.STORE_MAINTAINANCE_REQUEST_PERMISSION,
  AppPermission.STORE_SUPPORT_HOTLINE_PERMISSION,
  AppPermission.STORE_REPORT_OOS_PERMISSION,
  AppPermission.WARE_HOURSE_ISSUE_REQUEST_PERMISSION,
  AppPermission.STORE_QUALITY_CONTROL_RACK_PERMISSION,
  AppPermission.STORE_QUALITY_CONTROL_PERMISSION,
  AppPermission.APP_PRESCRIPTION_ORDER_PERMISSION,
  AppPermission.STORE_CHECK_INVENTORY_PERMISSION,
  AppPermission.STORE_SALE_PERMISSION,
  'financeCheckInventory',
  AppPermission.WARE_HOURSE_RECEIVE_TRANSFER_TRACKING_PERMISSION,
  'biReport',
  AppPermission.AMS,
  AppPermission.CONFIRM_REGIONAL_PHARMACIST,
  AppPermission.COMPLETE_FINANCE_CHECK_INVENTORY_AREA,
  'merchandiseProductResearch',
  'financeQualityControl',
  'storeASMQualityControl',
  'storeASPQualityControl',
  'startStoreNSOQualityControl',
  AppPermission.GET_STORE_AUDIT,
  'refundAmount',
  'storePosmNewPermission',
  'storePosmReportPermission',
  'storePosmConfirmPermission',
  'storeUserWorkingShiftTracking',
] as const;

/** The service knows these two as actions, all others as features. */
const actions: readonly string[] = [
  AppPermission.COMPLETE_FINANCE_CHECK_INVENTORY_AREA,
  'startStoreNSOQualityControl',
];

export const ASKED_PERMISSIONS = features.map((name) => ({ name, type: Number(actions.includes(name)) }));

/** The names of what the employee may do. */
export type Granted = readonly string[];

export const isOffered = ({ permission }: MenuHomeEntry, granted: Granted) =>
  !permission || granted.includes(permission);

export const offeredSections = (granted: Granted) =>
  MENUS_HOME.map(({ title, data }) => ({ title, data: data.filter((entry) => isOffered(entry, granted)) }));

export const ROW_LENGTH = 8;

/** What home offers beside the employee's favourites. */
export const catalogueRow = (granted: Granted, favourites: readonly MenuHomeEntry[]) =>
  offeredSections(granted)
    .flatMap(({ data }) => data)
    .filter(({ type }) => !favourites.some((favourite) => favourite.type === type))
    .slice(0, ROW_LENGTH);
