import { isKnownRoute } from './knownRoutes';
import { navigateUnlessOnTop, type NavigationState } from './router';

/** Opens a screen above the others; a route without one changes nothing. */
export const openRoute = (state: NavigationState, routeName: string, params: object) =>
  isKnownRoute(routeName) ? navigateUnlessOnTop(state, routeName, params) : state;
