import * as Crypto from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV, deleteMMKV, type MMKV } from 'react-native-mmkv';

import { os } from './os';
import type { PhoneStorage, StorageKey } from './storage.types';

const KEY_NAME = 'storage-key';
const id = 'talvenoria';

/** Where the key store keeps the key. An Android that has spoilt the first place still has the other. */
const places: readonly SecureStore.SecureStoreOptions[] = [{}, { keychainService: 'spare' }];

/** What a call gives, or nothing where it fails on this kind of phone. */
const unlessFails =
  (phone: typeof os) =>
  <Answer>(call: () => Answer): Answer | undefined => {
    try {
      return call();
    } catch (error) {
      if (os !== phone) throw error;
      return undefined;
    }
  };

/** An Android's key store that fails has lost what it kept. */
const unlessBroken = unlessFails('android');
/** An iPhone's only can't be read yet: a push has woken the app before the phone was first unlocked. */
const unlessLocked = unlessFails('ios');

/** A key store that is only busy answers within a moment. */
const PATIENCE = 1000;

function storedKey(): string | null {
  const tooLate = Date.now() + PATIENCE;
  let hasFailed;
  do {
    hasFailed = false;
    for (const place of places) {
      const key = unlessBroken(() => SecureStore.getItem(KEY_NAME, place));
      if (key) return key;
      hasFailed ||= key === undefined;
    }
  } while (hasFailed && Date.now() < tooLate);
  return null;
}

/** The key that encrypts the storage never leaves the phone's key store. */
function encryptionKey(): string {
  const stored = storedKey();
  if (stored) return stored;
  const fresh = Crypto.randomUUID().replaceAll('-', '');
  // Where no place takes it, the app works all the same, and remembers nothing after its end.
  const taker = places.find((place) =>
    unlessBroken(() => {
      // Of this device only: an iPhone's backup would carry the session to another one.
      const keychainAccessible = SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY;
      SecureStore.setItem(KEY_NAME, fresh, { ...place, keychainAccessible });
      return true;
    }),
  );
  // A place that failed may work again one day: its older key would read nothing, and spoil what is written since.
  for (const place of places) {
    if (place !== taker) SecureStore.deleteItemAsync(KEY_NAME, place).catch(() => {});
  }
  // A phone restored from a backup has lost its key, too. What that encrypted would spoil what is written behind it.
  deleteMMKV(id);
  return fresh;
}

let opened: MMKV | undefined;
const mmkv = () => (opened ??= createMMKV({ id, encryptionKey: encryptionKey(), encryptionType: 'AES-256' }));

export const storage: PhoneStorage = {
  get: (key) => mmkv().getString(key) ?? null,
  set: (values) => {
    for (const [key, value] of Object.entries(values)) mmkv().set(key as StorageKey, value);
  },
  remove: (...keys) => keys.forEach((key) => mmkv().remove(key)),
  canBeRead: () => unlessLocked(mmkv) !== undefined,
};
