import type { PhoneStorage } from '../storage.types';

const values = new Map<string, string>();

/** A phone's storage that lasts as long as one test file. */
export const storage: PhoneStorage = {
  get: (key) => values.get(key) ?? null,
  set: (changes) => Object.entries(changes).forEach(([key, value]) => values.set(key, value)),
  remove: (...keys) => keys.forEach((key) => values.delete(key)),
  canBeRead: () => true,
};
