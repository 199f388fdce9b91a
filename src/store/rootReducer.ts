import { appReducer } from './app/appSlice';
import { cashReducer } from './cash/cashSlice';
import { checkHistoryDetailReducer, checkHistoryReducer } from './checklists/checkHistorySlices';
import { asmCheck, aspCheck, financeAudit, nsoAudit, nsoTaskCheck, storeCheck } from './checklists/runSlices';
import { clusterReducer } from './cluster/clusterSlice';
import { pogReducer } from './cluster/pogSlice';
import { dayOffReducer } from './dayOff/dayOffSlice';
import { menuHomeReducer } from './home/menuHomeSlice';
import { permissionOverlayReducer } from './home/permissionOverlaySlice';
import type { ActionRecord } from './kit/createSliceKit';
import { navReducer } from './nav/navSlice';
import { notificationReducer } from './notifications/notificationSlice';
import { orderReducer } from './orders/orderSlice';
import { reportReducer } from './reports/reportSlice';
import { checksumNewReducer } from './stockCount/checksumNewSlice';
import { checksumReducer } from './stockCount/checksumSlice';
import { checksumUpdateReducer } from './stockCount/checksumUpdateSlice';
import { productDetailReducer } from './stockCount/productDetailSlice';
import { productSurveyReducer } from './surveys/productSurveySlice';
import { surveyDetailReducer } from './surveys/surveyDetailSlice';
import { surveyReducer } from './surveys/surveySlice';
import {
  customerServiceTickets,
  hotlineTickets,
  maintenanceTickets,
  outOfStockTickets,
  warehouseTickets,
} from './tickets/ticketSlices';
import { barcodeWHReducer } from './totes/barcodeWHSlice';
import { transposterReducer } from './totes/transposterSlice';
import { trainingReducer } from './training/trainingSlice';
import { userGroup, userReducer, type SignedInUser } from './user/userSlice';

const reducers = {
  nav: navReducer,
  user: userReducer,
  app: appReducer,
  request: maintenanceTickets.reducer,
  checksum: checksumReducer,
  checksumUpdate: checksumUpdateReducer,
  productDetail: productDetailReducer,
  qaqc: storeCheck.reducer,
  qaqcHistory: checkHistoryReducer,
  qaqcHistoryDetail: checkHistoryDetailReducer,
  notification: notificationReducer,
  order: orderReducer,
  survey: surveyReducer,
  surveyDetail: surveyDetailReducer,
  report: reportReducer,
  dayOff: dayOffReducer,
  training: trainingReducer,
  requestWH: warehouseTickets.reducer,
  requestHotline: hotlineTickets.reducer,
  requestReportOOS: outOfStockTickets.reducer,
  auditQaqc: financeAudit.reducer,
  asmQaqc: asmCheck.reducer,
  aspQaqc: aspCheck.reducer,
  barcodeWH: barcodeWHReducer,
  auditNSO: nsoAudit.reducer,
  permissionOverlay: permissionOverlayReducer,
  checksumNew: checksumNewReducer,
  transposter: transposterReducer,
  nsoQaqc: nsoTaskCheck.reducer,
  requestCS: customerServiceTickets.reducer,
  productSurvey: productSurveyReducer,
  menuHome: menuHomeReducer,
  cashReducer,
  cluster: clusterReducer,
  pog: pogReducer,
};

export type RootState = { [Key in keyof typeof reducers]: ReturnType<(typeof reducers)[Key]> };

const slices = Object.entries(reducers) as [
  keyof RootState,
  (slice: unknown, action: ActionRecord) => unknown,
][];

/** What belongs to the phone. All else is the employee's: nobody goes on with another one's drafts and lists. */
const ofThePhone = ['nav', 'user', 'app', 'permissionOverlay', 'productSurvey'] as const;

function withoutLastEmployee(state: Partial<RootState>, { type, payload }: ActionRecord): Partial<RootState> {
  const isOther =
    type === userGroup.actionTypes.SAVE_USER && (payload as SignedInUser).db_id !== state.user?.db_id;
  return isOther ? Object.fromEntries(ofThePhone.map((key) => [key, state[key]])) : state;
}

/** Gives each slice the action; a tree in which nothing changed stays the very same record. */
export function rootReducer(state: Partial<RootState> = {}, action: ActionRecord): RootState {
  const last = withoutLastEmployee(state, action);
  const next = Object.fromEntries(
    slices.map(([key, reduce]) => [key, reduce(last[key], action)]),
  ) as unknown as RootState;
  return slices.every(([key]) => next[key] === state[key]) ? (state as RootState) : next;
}
