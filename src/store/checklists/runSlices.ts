import { chainReducers } from '../kit/chainReducers';
import { createActionGroup, payload } from '../kit/createActionGroup';
import type { ActionRecord } from '../kit/createSliceKit';
import { createRunSlice, editQuestion, initialRun } from './createRunSlice';
import type { QaqcRunState } from './QaqcRunState';

interface Group {
  actions: object;
  actionTypes: object;
}
type RunReducer = (run: QaqcRunState | undefined, action?: ActionRecord) => QaqcRunState;

/** A kind of checklist that has an action of its own besides the common ones. */
const withOwnAction = <Run extends Group & { reducer: RunReducer }, Own extends Group>(
  run: Run,
  own: Own,
  ownReducer: RunReducer,
) => ({
  ...run,
  actions: { ...run.actions, ...own.actions } as Run['actions'] & Own['actions'],
  actionTypes: { ...run.actionTypes, ...own.actionTypes } as Run['actionTypes'] & Own['actionTypes'],
  reducer: chainReducers(run.reducer, ownReducer),
});

const scoreGroup = createActionGroup('AuditNSO', {
  auditNSOChangePoint: ['AUDIT_NSO_CHANGE_POINT', payload<{ db_id: number; value: number }>],
});

const customQuestionGroup = createActionGroup('AuditQAQC', {
  nsoQaqcOnValueChangeItemCustom: [
    'NSO_QAQC_ON_VALUE_CHANGE_ITEM_CUSTOM',
    payload<{ db_id: number; name: string }>,
  ],
});

export const storeCheck = createRunSlice('QAQC', 'qaqc*', 'QAQC_*');
export const financeAudit = createRunSlice('AuditQAQC', 'auditQaqc*', 'AUDIT_QAQC_*');
export const asmCheck = createRunSlice('AsmQAQC', 'asmQaqc*', 'ASM_QAQC_*');
export const aspCheck = createRunSlice('AuditQAQC', 'aspQaqc*', 'ASP_QAQC_*');

/** New stores are scored, criterion by criterion. */
export const nsoAudit = withOwnAction(
  createRunSlice('AuditNSO', 'auditNSO*', 'AUDIT_NSO_*', { pointChange: 0 }),
  scoreGroup,
  scoreGroup.createSlice(initialRun, {
    AUDIT_NSO_CHANGE_POINT: (run, { db_id, value }) => editQuestion(run, db_id, { pointChange: value }),
  }),
);

/** Here the inspector may add criteria, and words them. */
export const nsoTaskCheck = withOwnAction(
  createRunSlice('AuditQAQC', 'nsoQaqc*', 'NSO_QAQC_*'),
  customQuestionGroup,
  customQuestionGroup.createSlice(initialRun, {
    NSO_QAQC_ON_VALUE_CHANGE_ITEM_CUSTOM: (run, { db_id, name }) => editQuestion(run, db_id, { name }),
  }),
);
