import { forEachCheck, type CheckSlice } from './checklists/checkRuns';
import { draftsOf } from './checklists/drafts';
import type { QaqcRunState } from './checklists/QaqcRunState';
import type { MenuHomeState } from './home/menuHomeSlice';
import type { LastHomeState } from './home/lastHomeSlice';
import { begunSurveys, type SurveyDetailState } from './surveys/surveyDetailSlice';
import type { BarcodeWHState } from './totes/barcodeWHSlice';
import type { TransposterState } from './totes/transposterSlice';

/** The slices with what an employee has made and no service holds: answers and scans not sent yet, favourites. */
export interface OwnWork extends Record<CheckSlice, QaqcRunState> {
  surveyDetail: SurveyDetailState;
  barcodeWH: BarcodeWHState;
  transposter: TransposterState;
  menuHome: MenuHomeState;
  /** So that home has its tiles at once when the employee signs in again. */
  lastHome: LastHomeState;
}

/** What employees left on this phone when a colleague signed in, by their `db_id`. */
export type ParkedWork = Readonly<Record<string, Partial<OwnWork>>>;

const isOfToday = (run: QaqcRunState) => draftsOf(run).length > 0;
const holdsScans = ({ barcodesIn, barcodesOut }: BarcodeWHState | TransposterState) =>
  barcodesIn.length + barcodesOut.length > 0;

const isOfUse: { [Key in keyof OwnWork]: (slice: OwnWork[Key]) => boolean } = {
  ...forEachCheck(() => isOfToday),
  surveyDetail: (detail) => begunSurveys(detail).length > 0,
  barcodeWH: holdsScans,
  transposter: holdsScans,
  menuHome: () => true,
  lastHome: ({ granted }) => granted !== null,
};

function ownWorkIn(slices: Partial<OwnWork>): Partial<OwnWork> {
  const isKept = <Key extends keyof OwnWork>(key: Key) => {
    const slice = slices[key];
    return slice !== undefined && isOfUse[key](slice);
  };
  const keys = Object.keys(isOfUse) as (keyof OwnWork)[];
  return Object.fromEntries(keys.filter(isKept).map((key) => [key, slices[key]]));
}

/** Whether there is work that is lost if the phone doesn't keep it. */
export const holdsUnsentWork = ({ menuHome: _, lastHome: __, ...work }: Partial<OwnWork>) =>
  Object.keys(ownWorkIn(work)).length > 0;

/** Parks the work of the employee who leaves; drafts of an earlier day, whose they may be, are of no more use. */
export const parkWork = (
  parked: ParkedWork,
  owner: number | undefined,
  slices: Partial<OwnWork>,
): ParkedWork =>
  Object.fromEntries(
    Object.entries(owner === undefined ? parked : { ...parked, [owner]: slices }).map(([id, work]) => [
      id,
      ownWorkIn(work),
    ]),
  );
