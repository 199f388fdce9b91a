import { appGroup } from './app/appSlice';
import { checkInGroup } from './checkIn/checkInGroup';
import { customErrorGroup } from './customErrorGroup';
import { dayOffGroup } from './dayOff/dayOffSlice';
import { menuHomeGroup } from './home/menuHomeSlice';
import { permissionOverlayGroup } from './home/permissionOverlaySlice';
import { navActions, navTypes } from './nav/navSlice';
import { notificationGroup } from './notifications/notificationSlice';
import { checkSumNewGroup } from './stockCount/checksumNewSlice';
import { checkSumGroup } from './stockCount/checkSumGroup';
import { barcodeWHGroup } from './totes/barcodeWHSlice';
import { transposterGroup } from './totes/transposterSlice';
import { trainingGroup } from './training/trainingSlice';
import { userGroup } from './user/userSlice';

/** Every action creator of the app, by name. */
export const actions = {
  ...navActions,
  ...userGroup.actions,
  ...appGroup.actions,
  ...checkSumGroup.actions,
  ...notificationGroup.actions,
  ...checkInGroup.actions,
  ...dayOffGroup.actions,
  ...trainingGroup.actions,
  ...customErrorGroup.actions,
  ...barcodeWHGroup.actions,
  ...permissionOverlayGroup.actions,
  ...checkSumNewGroup.actions,
  ...transposterGroup.actions,
  ...menuHomeGroup.actions,
};

/** Every action type that workers listen to, by name. */
export const types = {
  ...navTypes,
  ...userGroup.actionTypes,
  ...appGroup.actionTypes,
  ...checkSumGroup.actionTypes,
  ...notificationGroup.actionTypes,
  ...checkInGroup.actionTypes,
  ...dayOffGroup.actionTypes,
  ...trainingGroup.actionTypes,
  ...customErrorGroup.actionTypes,
  ...barcodeWHGroup.actionTypes,
  ...permissionOverlayGroup.actionTypes,
  ...checkSumNewGroup.actionTypes,
  ...transposterGroup.actionTypes,
  ...menuHomeGroup.actionTypes,
};
