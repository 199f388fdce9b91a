import { appReducer } from './app/appSlice';
import { cashReducer } from './cash/cashSlice';
import { checkHistoryDetailReducer, checkHistoryReducer } from './checklists/checkHistorySlices';
import { asmCheck, aspCheck, financeAudit, nsoAudit, nsoTaskCheck, storeCheck } from './checklists/runSlices';
import { clusterReducer } from './cluster/clusterSlice';
import { pogReducer } from './cluster/pogSlice';
import { dayOffReducer } from './dayOff/dayOffSlice';
import { menuHomeReducer } from './home/menuHomeSlice';
import { permissionOverlayReducer } from './home/permissionOverlaySlice';
import { lastHomeReducer } from './home/lastHomeSlice';
import type { ActionRecord } from './kit/createSliceKit';
import { navReducer } from './nav/navSlice';
import { notificationReducer } from './notifications/notificationSlice';
import { orderReducer } from './orders/orderSlice';
import { parkWork, type ParkedWork } from './ownWork';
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
  lastHome: lastHomeReducer,
};

type Slices = { [Key in keyof typeof reducers]: ReturnType<(typeof reducers)[Key]> };

export interface RootState extends Slices {
  parked: ParkedWork;
}

const slices = Object.entries(reducers) as [
  keyof Slices,
  (slice: unknown, action: ActionRecord) => unknown,
][];

/** What belongs to the phone. All else is the employee's: nobody goes on with another one's drafts and lists. */
const ofThePhone = ['nav', 'user', 'app', 'permissionOverlay', 'productSurvey'] as const;

/** Another employee finds an empty app and what they left here themselves; the last one's work waits for them. */
function changeEmployee(state: Partial<RootState>, { type, payload }: ActionRecord): Partial<RootState> {
  if (type !== userGroup.actionTypes.SAVE_USER) return state;
  const [last, next] = [state.user?.db_id, (payload as SignedInUser).db_id];
  if (next === last) return state;
  const { [String(next)]: own, ...parked } = parkWork(state.parked ?? {}, last, state);
  return { ...Object.fromEntries(ofThePhone.map((key) => [key, state[key]])), ...own, parked };
}

/** Gives each slice the action; a tree in which nothing changed stays the very same record. */
export function rootReducer(state: Partial<RootState> = {}, action: ActionRecord): RootState {
  const { parked = {}, ...last } = changeEmployee(state, action);
  const next = Object.fromEntries(
    slices.map(([key, reduce]) => [key, reduce(last[key], action)]),
  ) as unknown as Slices;
  const isSame = parked === state.parked && slices.every(([key]) => next[key] === state[key]);
  return isSame ? (state as RootState) : { ...next, parked };
}
