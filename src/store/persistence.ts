import { storage } from '@/platform/storage';
import { isSeen, onAppState } from '@/platform/useIsForeground';

import { forEachCheck } from './checklists/checkRuns';
import { restoreRun } from './checklists/createRunSlice';
import type { QaqcRunState } from './checklists/QaqcRunState';
import { restoreCash } from './cash/cashSlice';
import { holdsUnsentWork } from './ownWork';
import { rootReducer, type RootState } from './rootReducer';
import type { ticketKinds } from './tickets/ticketKinds';
import type { TicketKindName } from './user/ticketFilter';

type Restore<Slice> = (saved: Slice) => Slice;

/** A restart begins these anew. What isn't named here has to be among those that survive one. */
type BegunAnew =
  | 'nav'
  | 'app'
  | 'notification'
  | 'report'
  | 'order'
  | 'qaqcHistory'
  | 'qaqcHistoryDetail'
  | 'checksum'
  | 'checksumUpdate'
  | 'productDetail'
  | (typeof ticketKinds)[TicketKindName]['slice'];

const asSaved = <Slice>(saved: Slice) => saved;

/**
 * The slices that survive a restart, each with what it makes of its saved value. Loads died with the last run,
 * so their flags don't come back, and a paged list isn't kept at all: its screen opens it from the first page.
 */
const persisted: { [Key in Exclude<keyof RootState, BegunAnew>]: Restore<RootState[Key]> } = {
  user: (user) => ({ ...user, isLoading: false, canChooseStoreInHome: false }),
  ...forEachCheck(() => (run: QaqcRunState) => restoreRun(run)),
  survey: (survey) => ({ ...survey, isLoading: false, isRefreshing: false }),
  surveyDetail: (detail) => ({ ...detail, isLoading: false, isSubmiting: false }),
  dayOff: asSaved,
  training: asSaved,
  barcodeWH: asSaved,
  permissionOverlay: asSaved,
  checksumNew: asSaved,
  transposter: asSaved,
  productSurvey: asSaved,
  menuHome: asSaved,
  cashReducer: (cash) => restoreCash(cash),
  cluster: (cluster) => ({ ...cluster, isLoading: false }),
  pog: (pog) => ({ ...pog, isLoading: false, isRefreshing: false, page: 1 }),
  lastHome: asSaved,
  parked: (parked) =>
    Object.fromEntries(Object.entries(parked).map(([owner, work]) => [owner, restoreSlices(work)])),
};

const keys = Object.keys(persisted) as (keyof typeof persisted)[];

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
  const restore = <Key extends keyof typeof persisted>(key: Key) => {
    const slice = saved[key];
    if (typeof slice !== 'object' || slice === null) return [];
    return [[key, persisted[key](mendFields(slice, freshSlices()[key]))]];
  };
  return Object.fromEntries(keys.flatMap((key) => restore(key)));
}

type Fields = Record<string, unknown>;

/** Slices by their names, and which writing of the state they are. */
interface Saved extends Record<string, unknown> {
  edition?: number;
}

const parse = (text: string | null) => (JSON.parse(text ?? '{}') ?? {}) as Saved;

/** What was written since, unless it belongs to another writing of the state. */
function readChanges(edition: unknown): Record<string, Fields> {
  try {
    const { edition: changed, ...slices } = parse(storage.get('rootChanges'));
    return changed !== undefined && changed === edition ? (slices as Record<string, Fields>) : {};
  } catch {
    return {};
  }
}

/** The saved state; one that can't be read counts as none. */
export function readSavedState(): Partial<RootState> {
  try {
    const root = parse(storage.get('root'));
    const changes = Object.entries(readChanges(root.edition));
    const newer = changes.map(([key, fields]) => [key, { ...(root[key] as Fields), ...fields }]);
    return restoreSlices({ ...root, ...Object.fromEntries(newer) });
  } catch {
    return {};
  }
}

/** What this makes of a record is known for as long as the record is: nothing in the state is changed, only replaced. */
function onceEach<Result>(make: (record: object) => Result) {
  const known = new WeakMap<object, Result>();
  return (record: object): Result => {
    const result = known.has(record) ? known.get(record)! : make(record);
    known.set(record, result);
    return result;
  };
}

const textOfRecord = onceEach((record) => JSON.stringify(record));
const textOf = (value: unknown) =>
  typeof value === 'object' && value !== null ? textOfRecord(value) : JSON.stringify(value);

const joined = (entries: readonly (readonly [string, string])[]) =>
  `{${entries.map(([name, text]) => `${JSON.stringify(name)}:${text}`).join()}}`;

type SavedSlices = ReadonlyMap<keyof RootState, Fields>;

/** These are always written whole, so that nothing of the last employee stays behind. */
const neverInParts: readonly (keyof RootState)[] = ['user', 'parked'];

/** The fields that have changed since the state was written whole, by slice; null where that has to be done again. */
function changesSince(whole: SavedSlices, now: SavedSlices) {
  const changes: [string, string][] = [];
  for (const [key, slice] of now) {
    const before = whole.get(key) ?? {};
    const names = Object.keys({ ...before, ...slice }).filter((name) => slice[name] !== before[name]);
    if (names.length === 0) continue;
    if (neverInParts.includes(key) || names.some((name) => slice[name] === undefined)) return null;
    changes.push([key, joined(names.map((name) => [name, textOf(slice[name])]))]);
  }
  return changes;
}

interface Source {
  getState: () => RootState;
  subscribe: (listener: () => void) => () => void;
}

const WRITE_DELAY = 500;

/**
 * Writes the state a moment after it changed, several changes at once. Beside the whole of it, which may hold many
 * long drafts, lies what has changed since: no more than that is written while somebody types. `onFull` hears, once, that
 * work which no service has yet can't be kept.
 */
export function keepSaved({ getState, subscribe }: Source, onFull = () => {}) {
  /** A restart would throw the rest away. */
  const savers = new Map(
    keys.map((key) => [key, onceEach((slice) => (persisted[key] as Restore<object>)(slice) as Fields)]),
  );
  let whole: { slices: SavedSlices; edition: number; length: number } | undefined;
  let lastChanges = '';
  let timer: ReturnType<typeof setTimeout> | undefined;
  let [isBehind, hasToldOfFull, isAway] = [false, false, false];

  function writeWhole(slices: SavedSlices) {
    const edition = Math.random();
    const texts = [...slices].map(([key, slice]) => [key, textOf(slice)] as const);
    const root = joined([...texts, ['edition', String(edition)]]);
    storage.set({ root });
    whole = { slices, edition, length: root.length };
    lastChanges = '';
    storage.remove('rootChanges');
  }

  function write() {
    clearTimeout(timer);
    timer = undefined;
    isBehind = false;
    const state = getState();
    const slices: SavedSlices = new Map(
      keys.flatMap((key) => (state[key] ? [[key, savers.get(key)!(state[key])]] : [])),
    );
    try {
      const changes = whole && changesSince(whole.slices, slices);
      if (!whole || !changes) return writeWhole(slices);
      const rootChanges = joined([...changes, ['edition', String(whole.edition)]]);
      if (rootChanges.length > whole.length / 2) return writeWhole(slices);
      if (rootChanges !== lastChanges && (changes.length > 0 || lastChanges)) storage.set({ rootChanges });
      lastChanges = rootChanges;
    } catch {
      // A full phone saves nothing. The app goes on, and tries again with the next change, or when it is left.
      isBehind = true;
      if (hasToldOfFull || !holdsUnsentWork(state)) return;
      hasToldOfFull = true;
      onFull();
    }
  }

  // A phone that dies right after a sign-out must not wake up signed in, and a scanned tote is gone from sight.
  const urgent = ({ user, barcodeWH, transposter }: RootState) => [user.token, barcodeWH, transposter];
  let written = urgent(getState());
  subscribe(() => {
    timer ??= setTimeout(write, WRITE_DELAY);
    const now = urgent(getState());
    if (!isAway && now.every((value, index) => value === written[index])) return;
    written = now;
    write();
  });

  function flush() {
    if (timer || isBehind) write();
  }

  // While another app is in front, an Android's timers stand still, and the system may end the app at any time.
  onAppState(() => {
    isAway = !isSeen();
    if (isAway) flush();
  });

  /** Writes at once what still waits, before a restart. */
  return flush;
}
