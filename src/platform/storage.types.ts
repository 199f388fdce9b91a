/** Everything the app keeps on the phone, by key. */
export interface StoredValues {
  root: string;
  /** What has changed in `root` since that was written. */
  rootChanges: string;
  token: string;
  user: string;
  ecomerce_access_token: string;
  ecomerce_refresh_token: string;
  ecomerce_token_id: string;
  /** What was sent and never answered, as a JSON list. It names records, and nobody's words. */
  lostTries: string;
  /** The same of older versions, which also kept what was typed. */
  lostWork: string;
  /** How the list of maintenance tickets was last narrowed, as JSON. It names the employee whose it is. */
  MAINTAIN_FILTER: string;
  /** What was last searched for among the referred premises, as a JSON list with the newest first. */
  oldKeySearch: string;
}

export type StorageKey = keyof StoredValues;

export interface PhoneStorage {
  get: (key: StorageKey) => string | null;
  set: (values: Partial<StoredValues>) => void;
  remove: (...keys: StorageKey[]) => void;
  /** False on an iPhone that has not been unlocked since it was switched on. Nothing else works before. */
  canBeRead: () => boolean;
}
