import { storage } from '@/platform/storage';

import { restoreRun } from './checklists/createRunSlice';
import { restoreCash } from './cash/cashSlice';
import { rootReducer, type RootState } from './rootReducer';

type Restore<Slice> = (saved: Slice) => Slice;

const asSaved = <Slice>(saved: Slice) => saved;

/**
 * The slices that survive a restart, each with what it makes of its saved value. Loads died with the last run,
 * so their flags don't come back, and a paged list isn't kept at all: its screen opens it from the first page.
 */
const persisted: { [Key in keyof RootState]?: Restore<RootState[Key]> } = {
  user: (user) => ({ ...user, isLoading: false, canChooseStoreInHome: false }),
  qaqc: (run) => restoreRun(run),
  survey: (survey) => ({ ...survey, isLoading: false, isRefreshing: false }),
  surveyDetail: (detail) => ({ ...detail, isLoading: false, isSubmiting: false }),
  dayOff: asSaved,
  training: asSaved,
  auditQaqc: (run) => restoreRun(run),
  asmQaqc: (run) => restoreRun(run),
  aspQaqc: (run) => restoreRun(run),
  barcodeWH: asSaved,
  auditNSO: (run) => restoreRun(run),
  permissionOverlay: asSaved,
  checksumNew: asSaved,
  transposter: asSaved,
  nsoQaqc: (run) => restoreRun(run),
  productSurvey: asSaved,
  menuHome: asSaved,
  cashReducer: (cash) => restoreCash(cash),
  cluster: (cluster) => ({ ...cluster, isLoading: false }),
  pog: (pog) => ({ ...pog, isLoading: false, isRefreshing: false, page: 1 }),
  lastHome: asSaved,
  parked: (parked) =>
    Object.fromEntries(Object.entries(parked).map(([owner, work]) => [owner, restoreSlices(work)])),
};

const keys = Object.keys(persisted) as (keyof RootState)[];

let firstState: RootState | undefined;
const freshSlices = () => (firstState ??= rootReducer(undefined, { type: '', payload: {} }));

const kindOf = (value: unknown) =>
  Array.isArray(value) ? 'list' : value === null ? 'nothing' : typeof value;

/**
 * A newer app finds its new fields with their first values. So it does where an older one kept a value of
 * another kind, such as a text for a list.
 */
function mendFields<Slice extends object>(saved: object, first: Slice): Slice {
  const fits = ([key, value]: [string, unknown]) => {
    const initial = (first as Record<string, unknown>)[key];
    return initial == null || kindOf(initial) === kindOf(value);
  };
  return { ...first, ...Object.fromEntries(Object.entries(saved).filter(fits)) };
}

function restoreSlices(saved: Partial<Record<keyof RootState, unknown>>): Partial<RootState> {
  const restore = <Key extends keyof RootState>(key: Key) => {
    const slice = saved[key];
    if (typeof slice !== 'object' || slice === null) return [];
    return [[key, (persisted[key] ?? asSaved)(mendFields(slice, freshSlices()[key]))]];
  };
  return Object.fromEntries(keys.flatMap((key) => restore(key)));
}

/** The saved state; one that can't be read counts as none. */
export function readSavedState(): Partial<RootState> {
  try {
    return restoreSlices((JSON.parse(storage.get('root') ?? '{}') ?? {}) as object);
  } catch {
    return {};
  }
}

interface Source {
  getState: () => RootState;
  subscribe: (listener: () => void) => () => void;
}

const WRITE_DELAY = 500;

/** Writes the state a moment after it changed, several changes at once, each slice put into text only anew when it changed. */
export function keepSaved({ getState, subscribe }: Source) {
  const texts = new Map<keyof RootState, { slice: unknown; text: string }>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  const textOf = (key: keyof RootState, slice: unknown) => {
    const known = texts.get(key);
    if (known && known.slice === slice) return known.text;
    const text = JSON.stringify(slice);
    texts.set(key, { slice, text });
    return text;
  };

  const write = () => {
    clearTimeout(timer);
    timer = undefined;
    const state = getState();
    try {
      storage.set({ root: `{${keys.map((key) => `"${key}":${textOf(key, state[key])}`).join()}}` });
    } catch {
      // A full phone saves nothing. The app goes on, and tries again with the next change.
    }
  };

  // A phone that dies right after a sign-out must not wake up signed in, and a scanned tote is gone from sight.
  const urgent = ({ user, barcodeWH, transposter }: RootState) => [user.token, barcodeWH, transposter];
  let written = urgent(getState());
  subscribe(() => {
    timer ??= setTimeout(write, WRITE_DELAY);
    const now = urgent(getState());
    if (now.every((value, index) => value === written[index])) return;
    written = now;
    write();
  });

  /** Writes at once what still waits: before a restart, and when the app leaves the screen. */
  return () => {
    if (timer) write();
  };
}
