import { storage } from '@/platform/storage';

import { employeeId } from '../employeeId';

export type Mark = number | string | readonly (number | string)[] | null;

/** One sending whose answer is still missing. */
export interface Try {
  /** The fingerprint of what was sent. */
  content: string;
  /** The same without its photos and the exact place. */
  words: string;
  /** Tells what it leads to from older work of the same kind. */
  mark: Mark;
  /** The form that it came from, of this run of the app. */
  form?: string;
  /** When it was sent, by the phone's clock. */
  at: number;
  /** Asks whether it was done. Gone once the app was started anew. */
  findDone?: () => Promise<unknown>;
}

type Saved = [name: string, tries: readonly Try[]];

/** More than anybody leaves behind; the oldest are forgotten. */
const MOST = 50;

/**
 * Whoever sends the same on another working day means it anew, unless it is still the form of the day before. The
 * phone's clock may have been wrong, and set right.
 */
const LASTS = 12 * 3_600_000;
const isRecent = ({ at }: Try) => Math.abs(Date.now() - at) < LASTS;

function readSaved(): Map<string, readonly Try[]> {
  try {
    return new Map(JSON.parse(storage.get('lostTries') ?? '[]') as Saved[]);
  } catch {
    return new Map();
  }
}

let all = readSaved();

function save() {
  try {
    storage.set({ lostTries: JSON.stringify([...all].slice(-MOST)) });
  } catch {
    // A full phone remembers them until the app ends.
  }
}

/** They are found by their owner alone. */
const keyOf = (name: string) => `${employeeId() ?? ''} ${name}`;
const triesOf = (name: string) => all.get(keyOf(name)) ?? [];

function keep(name: string, tries: readonly Try[]) {
  const wasKnown = all.delete(keyOf(name));
  if (tries.length > 0) all.set(keyOf(name), tries);
  if (wasKnown || tries.length > 0) save();
}

/**
 * What was sent and has no answer yet, by the name of the work. It outlives the app: who starts it anew because it
 * hung, and sends the same again, must not do it twice. So must not who signs out and in again; a colleague, who signs in
 * meanwhile, never meets it.
 */
export const lostTries = {
  of: (name: string, form?: string): readonly Try[] =>
    triesOf(name).filter((one) => isRecent(one) || (form !== undefined && one.form === form)),
  add: (name: string, one: Try) => keep(name, [...lostTries.of(name, one.form), one]),
  drop: (name: string, ended: readonly Try[]) =>
    keep(
      name,
      triesOf(name).filter((one) => !ended.includes(one)),
    ),
  /** Leaves what the next run of the app would find: whoever signs in then fills in all forms anew. */
  endRun() {
    all = readSaved();
  },
  forgetAll() {
    all.clear();
    storage.remove('lostTries');
  },
};
