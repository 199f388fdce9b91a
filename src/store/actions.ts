import { appGroup } from './app/appSlice';
import { cashGroup } from './cash/cashSlice';
import { checkInGroup } from './checkIn/checkInGroup';
import { checkHistoryGroup } from './checklists/checkHistorySlices';
import { checkActions, checkActionTypes } from './checklists/checkActions';
import { clusterGroup } from './cluster/clusterSlice';
import { pogGroup } from './cluster/pogSlice';
import { customErrorGroup } from './customErrorGroup';
import { dayOffGroup } from './dayOff/dayOffSlice';
import { menuHomeGroup } from './home/menuHomeSlice';
import { permissionOverlayGroup } from './home/permissionOverlaySlice';
import { lastHomeGroup } from './home/lastHomeSlice';
import { navActions, navTypes } from './nav/navActions';
import { notificationGroup } from './notifications/notificationSlice';
import { orderGroup } from './orders/orderSlice';
import { reportGroup } from './reports/reportSlice';
import { checkSumGroup } from './stockCount/checkSumGroup';
import { checkSumNewGroup } from './stockCount/checksumNewSlice';
import { productSurveyGroup } from './surveys/productSurveySlice';
import { surveysGroup } from './surveys/surveysGroup';
import {
  customerServiceTickets,
  hotlineTickets,
  maintenanceTickets,
  outOfStockTickets,
  warehouseTickets,
} from './tickets/ticketSlices';
import { barcodeWHGroup } from './totes/barcodeWHSlice';
import { transposterGroup } from './totes/transposterSlice';
import { trainingGroup } from './training/trainingSlice';
import { userGroup } from './user/userSlice';

/** Every action creator of the app, by name. */
export const actions = {
  ...navActions,
  ...userGroup.actions,
  ...appGroup.actions,
  ...maintenanceTickets.actions,
  ...checkSumGroup.actions,
  ...checkActions,
  ...checkHistoryGroup.actions,
  ...notificationGroup.actions,
  ...orderGroup.actions,
  ...checkInGroup.actions,
  ...surveysGroup.actions,
  ...reportGroup.actions,
  ...dayOffGroup.actions,
  ...trainingGroup.actions,
  ...warehouseTickets.actions,
  ...hotlineTickets.actions,
  ...outOfStockTickets.actions,
  ...customErrorGroup.actions,
  ...barcodeWHGroup.actions,
  ...permissionOverlayGroup.actions,
  ...lastHomeGroup.actions,
  ...checkSumNewGroup.actions,
  ...transposterGroup.actions,
  ...customerServiceTickets.actions,
  ...productSurveyGroup.actions,
  ...menuHomeGroup.actions,
  ...cashGroup.actions,
  ...clusterGroup.actions,
  ...pogGroup.actions,
};

/** Every action type that workers listen to, by name. */
export const types = {
  ...navTypes,
  ...userGroup.actionTypes,
  ...appGroup.actionTypes,
  ...maintenanceTickets.actionTypes,
  ...checkSumGroup.actionTypes,
  ...checkActionTypes,
  ...checkHistoryGroup.actionTypes,
  ...notificationGroup.actionTypes,
  ...orderGroup.actionTypes,
  ...checkInGroup.actionTypes,
  ...surveysGroup.actionTypes,
  ...reportGroup.actionTypes,
  ...dayOffGroup.actionTypes,
  ...trainingGroup.actionTypes,
  ...warehouseTickets.actionTypes,
  ...hotlineTickets.actionTypes,
  ...outOfStockTickets.actionTypes,
  ...customErrorGroup.actionTypes,
  ...barcodeWHGroup.actionTypes,
  ...permissionOverlayGroup.actionTypes,
  ...lastHomeGroup.actionTypes,
  ...checkSumNewGroup.actionTypes,
  ...transposterGroup.actionTypes,
  ...customerServiceTickets.actionTypes,
  ...productSurveyGroup.actionTypes,
  ...menuHomeGroup.actionTypes,
  ...cashGroup.actionTypes,
  ...clusterGroup.actionTypes,
  ...pogGroup.actionTypes,
};
