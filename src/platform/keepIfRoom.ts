import { storage } from './storage';
import type { PhoneStorage, StorageKey } from './storage.types';

/** Keeps what the app can do without, such as the last search. A full phone keeps nothing, and holds up nobody. */
export const keepIfRoom: PhoneStorage['set'] = (values) => {
  try {
    storage.set(values);
  } catch {
    // The work for which it was to be kept goes on, and meets nothing older.
    storage.remove(...(Object.keys(values) as StorageKey[]));
  }
};
