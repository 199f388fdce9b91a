import type { ActionRecord } from '../kit/createSliceKit';
import { moveByType } from './navActions';
import { openRoute } from './openRoute';
import { back, closeDrawer, initialNavigation, openDrawer, type NavigationState } from './router';

export interface NavigateAction {
  type: 'Navigation/NAVIGATE';
  routeName: string;
  params?: object;
}
export interface BackAction {
  type: 'Navigation/BACK';
  key?: string | null;
}

export function navReducer(
  state: NavigationState = initialNavigation(),
  action: ActionRecord | NavigateAction | BackAction,
): NavigationState {
  if (action.type === 'Navigation/BACK') return back(state, (action as BackAction).key);
  if (action.type === 'Navigation/NAVIGATE') {
    const { routeName, params } = action as NavigateAction;
    if (routeName === 'DrawerOpen') return openDrawer(state);
    if (routeName === 'DrawerClose') return closeDrawer(state);
    return openRoute(state, routeName, params ?? {});
  }
  // The table of the others is long: no start has to wait until it is made.
  if (!action.type.startsWith('Nav/')) return state;
  return moveByType.get(action.type)?.(state, (action as ActionRecord).payload) ?? state;
}
