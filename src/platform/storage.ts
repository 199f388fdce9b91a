import * as Crypto from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV, deleteMMKV } from 'react-native-mmkv';

import type { PhoneStorage, StorageKey } from './storage.types';

const KEY_NAME = 'storage-key';
const id = 'talvenoria';

/** The key that encrypts the storage never leaves the phone's key store. */
function encryptionKey(): string {
  const stored = SecureStore.getItem(KEY_NAME);
  if (stored) return stored;
  // A phone restored from a backup has lost its key. What that encrypted would spoil what is written behind it.
  deleteMMKV(id);
  const fresh = Crypto.randomUUID().replaceAll('-', '');
  // Of this device only: an iPhone's backup would carry the session to another one.
  SecureStore.setItem(KEY_NAME, fresh, {
    keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  });
  return fresh;
}

const mmkv = createMMKV({ id, encryptionKey: encryptionKey(), encryptionType: 'AES-256' });

export const storage: PhoneStorage = {
  get: (key) => mmkv.getString(key) ?? null,
  set: (values) => {
    for (const [key, value] of Object.entries(values)) mmkv.set(key as StorageKey, value);
  },
  remove: (...keys) => keys.forEach((key) => mmkv.remove(key)),
};
