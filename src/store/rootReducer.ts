import { appReducer, type AppState } from './app/appSlice';
import type { ActionRecord } from './kit/createSliceKit';
import { navReducer } from './nav/navSlice';
import type { NavigationState } from './nav/router';
import { userReducer, type UserState } from './user/userSlice';

export interface RootState {
  nav: NavigationState;
  user: UserState;
  app: AppState;
}

type Reducers = {
  [Key in keyof RootState]: (state: RootState[Key] | undefined, action: ActionRecord) => RootState[Key];
};

const reducers: Reducers = {
  nav: navReducer,
  user: userReducer,
  app: appReducer,
};

const keys = Object.keys(reducers) as (keyof RootState)[];

/** Gives each slice the action; a tree in which nothing changed stays the very same record. */
export function rootReducer(state: Partial<RootState> | undefined, action: ActionRecord): RootState {
  const next = Object.fromEntries(
    keys.map((key) => [
      key,
      (reducers[key] as (slice: unknown, action: ActionRecord) => unknown)(state?.[key], action),
    ]),
  ) as unknown as RootState;
  return state && keys.every((key) => next[key] === state[key]) ? (state as RootState) : next;
}
