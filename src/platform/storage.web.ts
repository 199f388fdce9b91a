import type { PhoneStorage } from './storage.types';

export const storage: PhoneStorage = {
  get: (key) => localStorage.getItem(key),
  set: (values) => {
    for (const [key, value] of Object.entries(values)) localStorage.setItem(key, value);
  },
  remove: (...keys) => keys.forEach((key) => localStorage.removeItem(key)),
  canBeRead: () => true,
};
