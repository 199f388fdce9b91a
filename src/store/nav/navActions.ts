import { createSliceKit, type ActionCreator, type ActionRecord } from '../kit/createSliceKit';
import { isKnownRoute } from './knownRoutes';
import { openRoute } from './openRoute';
import { routeByCreator } from './routeByCreator';
import type { RouteName, RouteParams } from './RouteParams';
import {
  back,
  enterMain,
  openDrawer,
  replaceCurrent,
  resetTo,
  returnTo,
  type NavigationState,
} from './router';

type Move = (state: NavigationState, payload: object) => NavigationState;

/** What a screen is opened with: a record, optional where the screen needs none. */
type ParamsOf<Name extends RouteName> = [RouteParams[Name]] extends [undefined]
  ? object
  : Exclude<RouteParams[Name], undefined>;
type OpensScreen<Name extends RouteName> = undefined extends RouteParams[Name]
  ? (params?: ParamsOf<Name>) => ActionRecord
  : (params: ParamsOf<Name>) => ActionRecord;

/** A route with the parameters that its screen reads, in one flat record. */
export type ScreenRequest = { [Name in RouteName]: { screenName: Name } & ParamsOf<Name> }[RouteName];
export type Replacement = {
  [Name in RouteName]: undefined extends RouteParams[Name]
    ? { routeName: Name; params?: ParamsOf<Name> }
    : { routeName: Name; params: ParamsOf<Name> };
}[RouteName];

interface GeneralCreators {
  navChangeScreen: (request: ScreenRequest) => ActionRecord;
  replaceScreen: (request: Replacement) => ActionRecord;
  navMain: ActionCreator<Record<string, never>>;
  navHome: ActionCreator<Record<string, never>>;
  navLogIn: ActionCreator<Record<string, never>>;
  navWithoutGoBack: ActionCreator<Record<string, never>>;
  navTaskWithoutGoBack: ActionCreator<Record<string, never>>;
  openDrawer: ActionCreator<Record<string, never>>;
}

type NavActions = GeneralCreators & {
  [Creator in keyof typeof routeByCreator]: OpensScreen<(typeof routeByCreator)[Creator]>;
};

const moves: Record<string, Move> = {
  ...Object.fromEntries(
    Object.entries(routeByCreator).map(([creator, routeName]): [string, Move] => [
      creator,
      (state, params) => openRoute(state, routeName, params),
    ]),
  ),
  navChangeScreen: (state, payload) => {
    const { screenName, ...params } = payload as ScreenRequest;
    return openRoute(state, screenName, params);
  },
  replaceScreen: (state, payload) => {
    const { routeName, params } = payload as Replacement;
    return isKnownRoute(routeName) ? replaceCurrent(state, routeName, params) : state;
  },
  navMain: enterMain,
  navHome: (state) => returnTo(state, 'Home'),
  navLogIn: () => resetTo('Login'),
  navWithoutGoBack: (state) => back(back(state)),
  navTaskWithoutGoBack: (state) => back(back(state)),
  openDrawer,
};

/** navHistoryQAQC -> NAV_HISTORY_QAQC */
const typeNameOf = (creator: string) => creator.replace(/([a-z])([A-Z])/g, '$1_$2').toUpperCase();

const kit = createSliceKit('Nav');

export const navActions = Object.fromEntries(
  Object.keys(moves).map((creator) => [creator, kit.createAction(kit.defineAction(typeNameOf(creator)))]),
) as unknown as NavActions;

export const navTypes = { NAV_HISTORY_QAQC: kit.defineAction('NAV_HISTORY_QAQC') };

/** What each of these actions does to the screens, by its type. */
export const moveByType = new Map(
  Object.entries(moves).map(([creator, move]) => [kit.defineAction(typeNameOf(creator)) as string, move]),
);
