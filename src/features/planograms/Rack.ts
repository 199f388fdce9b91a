import type { StoreRecord } from '@/store/user/Employee';

export interface Rack {
  /** By this a service knows the rack. */
  key: string | number;
  code: string | null | undefined;
  /** The drawing of how the rack should look; there may be none yet. */
  fileName: string | null | undefined;
  file: string | null | undefined;
  updatedAt: string | null | undefined;
  /** Somebody has compared the rack with its drawing. */
  isChecked: boolean;
  /** Who it was, by employee code. */
  checkedBy: string | null | undefined;
}

/** Where a store's racks are known. */
export interface RackService<Key extends Rack['key']> {
  loadPage: (store: StoreRecord, page: { page: number; limit: number }) => Promise<readonly Rack[]>;
  /** Says that these racks look as they are drawn. */
  check: (store: StoreRecord, keys: readonly Key[]) => Promise<true | null>;
}
