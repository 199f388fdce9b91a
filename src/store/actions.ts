import { appGroup } from './app/appSlice';
import { customErrorGroup } from './customErrorGroup';
import { navActions, navTypes } from './nav/navSlice';
import { userGroup } from './user/userSlice';

/** Every action creator of the app, by name. */
export const actions = {
  ...navActions,
  ...userGroup.actions,
  ...appGroup.actions,
  ...customErrorGroup.actions,
};

/** Every action type that workers listen to, by name. */
export const types = {
  ...navTypes,
  ...userGroup.actionTypes,
  ...appGroup.actionTypes,
  ...customErrorGroup.actionTypes,
};
