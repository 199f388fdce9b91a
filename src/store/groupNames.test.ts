/*
 * Pins the creator and type names of the ticket and checklist action groups as literal strings.
 * Two helpers spell out the names that repeat from group to group, and the few extra ones are
 * listed by hand. Every expected pair is then compared with what the real creators produce, so a
 * renamed creator or type fails the test of its group.
 */
import { actions, types } from './actions';

/**
 * Creator names and type names without prefix or suffix; tickets() completes both sides.
 */
const ticketNames = {
  resetStateByKey: 'REQUEST_RESET_STATE_BY_KEY',
  getListRequest: 'REQUEST_GETLIST_REQUEST',
  getListSuccess: 'REQUEST_GETLIST_SUCCESS',
  getListFailure: 'REQUEST_GETLIST_FAILURE',
  refreshDataHandle: 'REQUEST_GETLIST_REFRESHING',
  onClearSearch: 'REQUEST_GETLIST_ON_CLEAR_SEARCHKEY',
  onChangeText: 'REQUEST_GETLIST_ON_CHANGE_TEXT',
  onFilter: 'REQUEST_GETLIST_ON_FILTER',
  getDetailRequest: 'REQUEST_DETAIL_REQUEST',
  getDetailSuccess: 'REQUEST_DETAIL_SUCCESS',
  getDetailFailure: 'REQUEST_DETAIL_FAILURE',
  editRequestRequest: 'REQUEST_EDIT_REQUEST',
  editRequestSuccess: 'REQUEST_EDIT_SUCCESS',
  editRequestFailure: 'REQUEST_EDIT_FAILURE',
  createRequestSuccess: 'REQUEST_CREATE_SUCCESS',
};

/**
 * The ends of the names; run() puts a stem before each, so a new action in the runs' common table
 * belongs here once for all of them.
 */
const runNames = {
  StartRequest: 'START_REQUEST',
  StartSuccess: 'START_SUCCESS',
  StartFailure: 'START_FAILURE',
  EndRequest: 'END_REQUEST',
  EndSuccess: 'END_SUCCESS',
  EndFailure: 'END_FAILURE',
  CheckQuestion: 'CHECK_QUESTION',
  CheckRack: 'CHECK_RACK',
  EnableQuestion: 'ENABLE_QUESTION',
  OnValueChange: 'ON_VALUE_CHANGE',
  ResetStateByKey: 'RESET_STATE_BY_KEY',
};

/**
 * With 'WH' and '_WH', getListRequest becomes the pair getListRequestWH and
 * Request/REQUEST_GETLIST_REQUEST_WH. Empty suffixes leave the names as they stand in the table.
 */
const tickets = (creatorSuffix: string, typeSuffix: string) =>
  Object.entries(ticketNames).map(([creator, type]) => [
    creator + creatorSuffix,
    `Request/${type}${typeSuffix}`,
  ]);

/**
 * With 'AuditQAQC', 'aspQaqc' and 'ASP_QAQC', the entry StartRequest becomes aspQaqcStartRequest
 * and AuditQAQC/ASP_QAQC_START_REQUEST.
 */
const run = (prefix: string, creatorStem: string, typeStem: string) =>
  Object.entries(runNames).map(([creator, type]) => [creatorStem + creator, `${prefix}/${typeStem}_${type}`]);

/** The names under which screens and services of the app find these actions; a compiler can't miss a typo here. */
const named = {
  Request: [
    ...tickets('', ''),
    ...tickets('WH', '_WH'),
    ...tickets('Hotline', '_HOTLINE'),
    ...tickets('ReportOOS', '_REPORT_OOS'),
    ...tickets('CS', '_CS'),
  ],
  QAQC: [
    ...run('QAQC', 'qaqc', 'QAQC'),
    ['qaqcGetHistoryRequest', 'QAQC/QAQC_GET_HISTORY_REQUEST'],
    ['qaqcGetHistorySuccess', 'QAQC/QAQC_GET_HISTORY_SUCCESS'],
    ['qaqcGetHistoryFailure', 'QAQC/QAQC_GET_HISTORY_FAILURE'],
    ['qaqcGetHistoryRefreshing', 'QAQC/QAQC_GET_HISTORY_REFRESHING'],
    ['qaqcGetHistoryonFilter', 'QAQC/QAQC_GET_HISTORY_ON_FILTER'],
    ['qaqcGetHistoryResetStateByKey', 'QAQC/QAQC_GET_HISTORY_RESET_STATE_BY_KEY'],
    ['qaqcGetHistoryDetailRequest', 'QAQC/QAQC_GET_HISTORY_DETAIL_REQUEST'],
    ['qaqcGetHistoryDetailSuccess', 'QAQC/QAQC_GET_HISTORY_DETAIL_SUCCESS'],
    ['qaqcGetHistoryDetailFailure', 'QAQC/QAQC_GET_HISTORY_DETAIL_FAILURE'],
    ['qaqcHistoryDetailResetStateByKey', 'QAQC/QAQC_HISTORY_DETAIL_RESET_STATE_BY_KEY'],
  ],
  AuditQAQC: [
    ...run('AuditQAQC', 'auditQaqc', 'AUDIT_QAQC'),
    ...run('AuditQAQC', 'aspQaqc', 'ASP_QAQC'),
    ...run('AuditQAQC', 'nsoQaqc', 'NSO_QAQC'),
    ['nsoQaqcOnValueChangeItemCustom', 'AuditQAQC/NSO_QAQC_ON_VALUE_CHANGE_ITEM_CUSTOM'],
  ],
  AsmQAQC: run('AsmQAQC', 'asmQaqc', 'ASM_QAQC'),
  AuditNSO: [
    ...run('AuditNSO', 'auditNSO', 'AUDIT_NSO'),
    ['auditNSOChangePoint', 'AuditNSO/AUDIT_NSO_CHANGE_POINT'],
  ],
};

/**
 * Calls each creator without a payload just to read its type, so every creator in actions has to
 * bear that. One that throws stops the whole file before a test is registered.
 */
const typeOf = new Map(
  Object.entries(actions).map(([creator, create]) => [creator, (create as () => { type: string })().type]),
);

test.each(Object.entries(named))('the group %s has these actions', (_, expected) => {
  // A creator that doesn't exist yields undefined as its type, so the failure shows the missing
  // name beside the expected pair.
  expect(expected.map(([creator = '']) => [creator, typeOf.get(creator)])).toEqual(expected);
  // Checks one direction only: types may hold more than the names listed here.
  expect(Object.values(types)).toEqual(expect.arrayContaining(expected.map(([, type]) => type)));
});
