import { storage } from '@/platform/storage';

/** More than anybody leaves behind; the oldest are forgotten. */
const MOST = 50;

function readSaved() {
  try {
    return new Map(JSON.parse(storage.get('lostWork') ?? '[]') as [name: string, mayBeDone: boolean][]);
  } catch {
    return new Map<string, boolean>();
  }
}

const works = readSaved();

function save() {
  try {
    storage.set({ lostWork: JSON.stringify([...works].slice(-MOST)) });
  } catch {
    // A full phone remembers it until the app ends.
  }
}

/**
 * Work that was sent and has no answer yet, by name. It outlives the app: who starts it anew because it hung, and
 * sends the same again, must not do it twice.
 */
export const lostWork = {
  has: (name: string) => works.has(name),
  /** False where the phone had no network at the time. */
  mayBeDone: (name: string) => works.get(name) === true,
  add(name: string, mayBeDone: boolean) {
    works.delete(name);
    works.set(name, mayBeDone);
    save();
  },
  forget(name: string) {
    if (works.delete(name)) save();
  },
};
