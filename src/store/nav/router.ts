/** One opened screen, or a navigator with the screens it holds. */
export interface RouteRecord {
  key: string;
  routeName: string;
  params?: object;
  index?: number;
  routes?: RouteRecord[];
}

/**
 * The navigator's whole state. The top level holds the stack of screens under the name `DrawerClose`,
 * and above it the route `DrawerOpen` for as long as the side drawer is open.
 */
export interface NavigationState {
  index: number;
  routes: RouteRecord[];
}

let lastKey = 0;

const newRoute = (routeName: string, params?: object): RouteRecord => ({
  key: `${routeName}-${++lastKey}`,
  routeName,
  params,
});

export const screensOf = (state: NavigationState): RouteRecord[] => state.routes[0]?.routes ?? [];

const isDrawerOpen = (state: NavigationState) => state.routes.at(-1)?.routeName === 'DrawerOpen';

const withScreens = (screens: RouteRecord[]): NavigationState => ({
  index: 0,
  routes: [{ key: 'screens', routeName: 'DrawerClose', index: screens.length - 1, routes: screens }],
});

/** The app opens on the main screen for who is signed in, on sign-in for all others. */
export const initialNavigation = (isSignedIn = false) =>
  withScreens([newRoute(isSignedIn ? 'Home' : 'Login')]);

export function getCurrentRouteName(state: NavigationState | RouteRecord): string {
  const current = state.index === undefined ? undefined : state.routes?.[state.index];
  if (current) return getCurrentRouteName(current);
  return 'routeName' in state ? state.routeName : '';
}

export function openDrawer(state: NavigationState): NavigationState {
  if (isDrawerOpen(state)) return state;
  return { index: state.routes.length, routes: [...state.routes, newRoute('DrawerOpen')] };
}

export const closeDrawer = (state: NavigationState): NavigationState =>
  isDrawerOpen(state) ? withScreens(screensOf(state)) : state;

/** Compares values; callbacks are made anew at each touch. */
const isSame = (params: object = {}, others: object = {}) =>
  JSON.stringify(params) === JSON.stringify(others);

/** Opens a screen on top; a second touch on the same button finds it there and changes nothing. */
export function navigateUnlessOnTop(
  state: NavigationState,
  routeName: string,
  params?: object,
): NavigationState {
  const screens = screensOf(state);
  const top = screens.at(-1);
  if (top?.routeName === routeName && isSame(top.params, params)) return state;
  return withScreens([...screens, newRoute(routeName, params)]);
}

export const resetTo = (routeName: string, params?: object): NavigationState =>
  withScreens([newRoute(routeName, params)]);

/** Closes everything above this screen; opens it anew only if it isn't there. */
export function returnTo(state: NavigationState, routeName: string): NavigationState {
  const [lowest] = screensOf(state);
  return lowest?.routeName === routeName ? withScreens([lowest]) : resetTo(routeName);
}

const signInOf = (state: NavigationState) =>
  screensOf(state).findIndex(({ routeName }) => routeName === 'Login');

/** Whether sign-in lies above what somebody was at work in when their session ended. */
export const isSigningInAgain = (state: NavigationState) => signInOf(state) > 0;

/** Opens the main screen; who has signed in again goes on with their work. */
export const enterMain = (state: NavigationState) =>
  isSigningInAgain(state) ? withScreens(screensOf(state).slice(0, signInOf(state))) : returnTo(state, 'Home');

/** The lowest screen is never replaced: who has gone back to it meanwhile needs it to go on. */
export function replaceCurrent(state: NavigationState, routeName: string, params?: object): NavigationState {
  const screens = screensOf(state);
  return withScreens([...screens.slice(0, Math.max(screens.length - 1, 1)), newRoute(routeName, params)]);
}

/** Closes the screen with this key and all above it; without a key the current one, or the open drawer. */
export function back(state: NavigationState, key?: string | null): NavigationState {
  if (!key && isDrawerOpen(state)) return closeDrawer(state);
  const screens = screensOf(state);
  const from = key ? screens.findIndex((screen) => screen.key === key) : screens.length - 1;
  return from < 1 ? state : withScreens(screens.slice(0, from));
}
