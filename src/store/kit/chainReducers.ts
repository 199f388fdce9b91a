import type { ActionRecord } from './createSliceKit';

type SliceReducer<State> = (state: State | undefined, action?: ActionRecord) => State;

/** One slice that several action groups change. */
export const chainReducers =
  <State>(first: SliceReducer<State>, ...others: SliceReducer<State>[]): SliceReducer<State> =>
  (state, action) =>
    others.reduce((changed, reduce) => reduce(changed, action), first(state, action));
