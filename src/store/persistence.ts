import { storage } from '@/platform/storage';

import type { RootState } from './rootReducer';

type Restore<Slice> = (saved: Slice) => Slice;

const asSaved = <Slice>(saved: Slice) => saved;

/**
 * The slices that survive a restart, each with what it makes of its saved value. Lists come back without the
 * flags and page counters of loads that died with the last run.
 */
const persisted: { [Key in keyof RootState]?: Restore<RootState[Key]> } = {
  user: (user) => ({ ...user, isLoading: false }),
  dayOff: asSaved,
  training: asSaved,
  barcodeWH: asSaved,
  permissionOverlay: asSaved,
  checksumNew: asSaved,
  transposter: asSaved,
  menuHome: asSaved,
};

const keys = Object.keys(persisted) as (keyof RootState)[];

/** The saved state; one that can't be read counts as none. */
export function readSavedState(): Partial<RootState> {
  let saved: Partial<RootState>;
  try {
    saved = (JSON.parse(storage.get('root') ?? '{}') ?? {}) as Partial<RootState>;
  } catch {
    return {};
  }
  const restore = <Key extends keyof RootState>(key: Key) => {
    const slice = saved[key];
    if (typeof slice !== 'object' || slice === null) return [];
    return [[key, (persisted[key] ?? asSaved)(slice as RootState[Key])]];
  };
  return Object.fromEntries(keys.flatMap((key) => restore(key)));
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
    storage.set({ root: `{${keys.map((key) => `"${key}":${textOf(key, state[key])}`).join()}}` });
  };

  subscribe(() => {
    timer ??= setTimeout(write, WRITE_DELAY);
  });

  /** Writes at once what still waits: before a restart, at sign-out, when the app leaves the screen. */
  return () => {
    if (timer) write();
  };
}
