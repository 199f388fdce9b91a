import { createActionGroup } from '../kit/createActionGroup';

/** Names that the app keeps free; no slice and no worker answers to them. */
export const checkInGroup = createActionGroup('CheckIn', {
  checkInResetStateByKey: ['CHECKIN_RESET_STATE_BY_KEY'],
  checkInGetWorkingSheetCurrentRequest: ['CHECKIN_GET_WORKING_SHEET_CURRENT_REQUEST'],
  checkInGetWorkingSheetCurrentSuccess: ['CHECKIN_GET_WORKING_SHEET_CURRENT_SUCCESS'],
  checkInGetWorkingSheetCurrentFailure: ['CHECKIN_GET_WORKING_SHEET_CURRENT_FAILURE'],
  checkInTrackingRequest: ['CHECKIN_TRACKING_REQUEST'],
  checkInTrackingSuccess: ['CHECKIN_TRACKING_SUCCESS'],
  checkInTrackingFailure: ['CHECKIN_TRACKING_FAILURE'],
  checkInGetListWorkingSheetRefreshing: ['CHECKIN_GETLIST_WORKING_SHEET_REFRESHING'],
  checkInGetListWorkingSheetRequest: ['CHECKIN_GETLIST_WORKING_SHEET_REQUEST'],
  checkInGetListWorkingSheetSuccess: ['CHECKIN_GETLIST_WORKING_SHEET_SUCCESS'],
  checkInGetListWorkingSheetFailure: ['CHECKIN_GETLIST_WORKING_SHEET_FAILURE'],
  checkInGetListHistoryRefreshing: ['CHECKIN_GETLIST_HISTORY_REFRESHING'],
  checkInGetListHistoryRequest: ['CHECKIN_GETLIST_HISTORY_REQUEST'],
  checkInGetListHistorySuccess: ['CHECKIN_GETLIST_HISTORY_SUCCESS'],
  checkInGetListHistoryFailure: ['CHECKIN_GETLIST_HISTORY_FAILURE'],
  checkInDetailHistoryRequest: ['CHECKIN_DETAIL_HISTORY_REQUEST'],
  checkInDetailHistorySuccess: ['CHECKIN_DETAIL_HISTORY_SUCCESS'],
  checkInDetailHistoryFailure: ['CHECKIN_DETAIL_HISTORY_FAILURE'],
});
