import { appReducer } from './app/appSlice';
import { cashReducer } from './cash/cashSlice';
import { checkDetailReducer, checkHistoryReducer } from './checklists/checkHistorySlices';
import { checkRuns, forEachCheck } from './checklists/checkRuns';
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

/** What sign-in needs. */
const firstReducers = { nav: navReducer, user: userReducer, app: appReducer };

/** The code of these is only started when they are first asked for. */
const allReducers = () => ({
  ...firstReducers,
  request: maintenanceTickets.reducer,
  checksum: checksumReducer,
  checksumUpdate: checksumUpdateReducer,
  productDetail: productDetailReducer,
  ...forEachCheck((slice) => checkRuns[slice]().reducer),
  qaqcHistory: checkHistoryReducer,
  qaqcHistoryDetail: checkDetailReducer,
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
  barcodeWH: barcodeWHReducer,
  permissionOverlay: permissionOverlayReducer,
  checksumNew: checksumNewReducer,
  transposter: transposterReducer,
  requestCS: customerServiceTickets.reducer,
  productSurvey: productSurveyReducer,
  menuHome: menuHomeReducer,
  cashReducer,
  cluster: clusterReducer,
  pog: pogReducer,
  lastHome: lastHomeReducer,
});

type Reducers = ReturnType<typeof allReducers>;
type Slices = { [Key in keyof Reducers]: ReturnType<Reducers[Key]> };

export interface RootState extends Slices {
  parked: ParkedWork;
}

type SliceEntries = readonly [keyof Slices, (slice: unknown, action: ActionRecord) => unknown][];

const firstSlices = Object.entries(firstReducers) as unknown as SliceEntries;
let allSlices: SliceEntries | undefined;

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

/** The library's own first action, which opens the store. */
const isOpening = ({ type }: ActionRecord) => type.startsWith('@@redux/INIT');

/**
 * Gives each slice the action; a tree in which nothing changed stays the very same record. On a phone that has
 * nothing saved, the slices that sign-in has no use for join with the first action that follows.
 */
export function rootReducer(state: Partial<RootState> = {}, action: ActionRecord): RootState {
  const { parked = {}, ...last } = changeEmployee(state, action);
  const isFirstStart = isOpening(action) && Object.keys(state).every((key) => key === 'nav');
  const slices = isFirstStart
    ? firstSlices
    : (allSlices ??= Object.entries(allReducers()) as unknown as SliceEntries);
  const next = Object.fromEntries(
    slices.map(([key, reduce]) => [key, reduce(last[key], action)]),
  ) as unknown as Slices;
  const isSame = parked === state.parked && slices.every(([key]) => next[key] === state[key]);
  return isSame ? (state as RootState) : { ...next, parked };
}
