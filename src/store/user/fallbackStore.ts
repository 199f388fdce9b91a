import type { StoreRecord } from './Employee';

/** Where employees without a store work until they choose one. Features that change stock refuse it. */
export const FALLBACK_STORE: StoreRecord & { select: boolean } = {
  id: 'U3RvcmU6NTM=',
  db_id: 53,
  code: 'VP001',
  name: 'Văn phòng Talvenoria',
  address: 'Văn phòng Talvenoria',
  district: 'Quận 10',
  province: 'TP. Hồ Chí Minh',
  latitude: 10.7735,
  longitude: 106.6678,
  status: 1,
  open_time: '06:30',
  close_time: '22:30',
  priority: 0,
  covidLevel: null,
  select: false,
};

export const isStandIn = (store: Pick<StoreRecord, 'db_id'> | null | undefined) =>
  store?.db_id === FALLBACK_STORE.db_id;
