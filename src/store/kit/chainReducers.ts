import type { ActionRecord } from './createSliceKit';

type SliceReducer<State> = (state: State | undefined, action?: ActionRecord) => State;

/** One slice that two action groups change. */
export const chainReducers =
  <State>(first: SliceReducer<State>, second: SliceReducer<State>): SliceReducer<State> =>
  (state, action) =>
    second(first(state, action), action);
