import { checkRuns, type CheckSlice } from './checkRuns';

type Run = ReturnType<(typeof checkRuns)[CheckSlice]>;
type AllOf<Union> = (Union extends unknown ? (each: Union) => void : never) extends (all: infer All) => void
  ? All
  : never;

const runs: readonly Run[] = Object.values(checkRuns).map((run) => run());

/** The actions of every kind of check, each under the names of its own. */
export const checkActions = Object.assign({}, ...runs.map(({ actions }) => actions)) as AllOf<Run['actions']>;
export const checkActionTypes = Object.assign({}, ...runs.map(({ actionTypes }) => actionTypes)) as AllOf<
  Run['actionTypes']
>;
