/*
 * Builds the state slices of the checklist runs from one factory, each under its own action names.
 * Two of them need one action more than the factory gives: for these a small extra group is made,
 * its creators and types are spread in beside the factory's, and its reducer is chained after the
 * factory's so that both work on the same run.
 */
import { chainReducers } from '../kit/chainReducers';
import { createActionGroup, payload } from '../kit/createActionGroup';
import { createRunSlice, editQuestion, initialRun } from './createRunSlice';

export const storeCheck = createRunSlice('QAQC', 'qaqc*', 'QAQC_*');
export const financeAudit = createRunSlice('AuditQAQC', 'auditQaqc*', 'AUDIT_QAQC_*');
export const areaManagerCheck = createRunSlice('AsmQAQC', 'asmQaqc*', 'ASM_QAQC_*');
/**
 * Shares its prefix with financeAudit, so only the stem keeps the two apart:
 * AuditQAQC/ASP_QAQC_START_REQUEST here, AuditQAQC/AUDIT_QAQC_START_REQUEST there. With equal
 * stems, one action would change both runs.
 */
export const pharmacistCheck = createRunSlice('AuditQAQC', 'aspQaqc*', 'ASP_QAQC_*');

const scored = createRunSlice('AuditNSO', 'auditNSO*', 'AUDIT_NSO_*', { pointChange: 0 });
const scores = createActionGroup('AuditNSO', {
  auditNSOChangePoint: ['AUDIT_NSO_CHANGE_POINT', payload<{ db_id: number; value: number }>],
});

/** New stores are scored, criterion by criterion. */
export const newStoreAudit = {
  ...scored,
  actions: { ...scored.actions, ...scores.actions },
  actionTypes: { ...scored.actionTypes, ...scores.actionTypes },
  reducer: chainReducers(
    scored.reducer,
    scores.createSlice(initialRun, {
      // Runs on the state that scored.reducer returns, so initialRun is never used as a start
      // here.
      AUDIT_NSO_CHANGE_POINT: (run, { db_id, value }) => editQuestion(run, db_id, { pointChange: value }),
    }),
  ),
};

const tasks = createRunSlice('AuditQAQC', 'nsoQaqc*', 'NSO_QAQC_*');
const ownCriteria = createActionGroup('AuditQAQC', {
  nsoQaqcOnValueChangeItemCustom: [
    'NSO_QAQC_ON_VALUE_CHANGE_ITEM_CUSTOM',
    payload<{ db_id: number; name: string }>,
  ],
});

/** Here the inspector may add criteria, and words them. */
export const newStoreTasks = {
  ...tasks,
  actions: { ...tasks.actions, ...ownCriteria.actions },
  actionTypes: { ...tasks.actionTypes, ...ownCriteria.actionTypes },
  reducer: chainReducers(
    tasks.reducer,
    ownCriteria.createSlice(initialRun, {
      NSO_QAQC_ON_VALUE_CHANGE_ITEM_CUSTOM: (run, { db_id, name }) => editQuestion(run, db_id, { name }),
    }),
  ),
};
