import type { RunGroup } from './createRunSlice';
import {
  areaManagerCheck,
  financeAudit,
  newStoreAudit,
  newStoreTasks,
  pharmacistCheck,
  storeCheck,
} from './runSlices';

/**
 * Every kind of check, by the slice that keeps its run. Its state, its workers and what of it survives a restart
 * follow from its line here. The app's start reads the names alone, so that it needn't wait for the slices.
 */
export const checkRuns = {
  qaqc: () => storeCheck,
  auditQaqc: () => financeAudit,
  asmQaqc: () => areaManagerCheck,
  aspQaqc: () => pharmacistCheck,
  auditNSO: () => newStoreAudit,
  nsoQaqc: () => newStoreTasks,
} satisfies Record<string, () => { common: RunGroup }>;

export type CheckSlice = keyof typeof checkRuns;

/** The same thing for each kind of check. */
export const forEachCheck = <Value>(make: (slice: CheckSlice) => Value) =>
  Object.fromEntries(Object.keys(checkRuns).map((slice) => [slice, make(slice as CheckSlice)])) as Record<
    CheckSlice,
    Value
  >;

/** The actions of any kind of check, under one set of names. */
export const runActions = (slice: CheckSlice) => checkRuns[slice]().common.actions;
