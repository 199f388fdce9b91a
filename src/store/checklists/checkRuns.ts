import type { RunGroup } from './createRunSlice';
import { aspCheck, asmCheck, financeAudit, nsoAudit, nsoTaskCheck, storeCheck } from './runSlices';

/** The actions of every kind of check under one set of names, by the slice that keeps its run. */
export const checkRuns = {
  qaqc: storeCheck.common.actions,
  auditQaqc: financeAudit.common.actions,
  asmQaqc: asmCheck.common.actions,
  aspQaqc: aspCheck.common.actions,
  auditNSO: nsoAudit.common.actions,
  nsoQaqc: nsoTaskCheck.common.actions,
} as const satisfies Record<string, RunGroup['actions']>;

export type CheckSlice = keyof typeof checkRuns;
