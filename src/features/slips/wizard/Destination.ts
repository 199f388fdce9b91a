import type { StoreRecord } from '@/store/user/Employee';

import type { SlipContents } from '../shared/contentsOf';
import { partsOf, type Slip } from '../shared/slipQueries';

/** The counts of a destination, with the words for their units. */
export const units = [
  { key: 'carton', name: 'Carton' },
  { key: 'nhua_lon', name: 'Nhựa lớn' },
  { key: 'nhua_nho', name: 'Nhựa nhỏ' },
] as const;

export type Unit = (typeof units)[number]['key'];

/** Where goods go, and how many of each unit: as they were typed, in digits. */
export interface Destination extends Record<Unit, string> {
  store: Pick<StoreRecord, 'db_id' | 'code'> | null;
}

export const emptyDestination: Destination = { store: null, carton: '', nhua_lon: '', nhua_nho: '' };

const typed = (count?: number | null) => (count ? String(count) : '');

export const destinationsOf = (slip: Slip): Destination[] =>
  partsOf(slip).map((part) => ({
    store: part.store?.db_id == null ? null : { db_id: part.store.db_id, code: part.store.code },
    carton: typed(part.quantity),
    nhua_lon: typed(part.large_plastic_quantity),
    nhua_nho: typed(part.small_plastic_quantity),
  }));

/** The places, from 1, of those destinations whose counts are lost because nobody chose their store. */
export const placesWithoutStore = (destinations: readonly Destination[]) =>
  destinations.flatMap((destination, index) =>
    !destination.store && units.some(({ key }) => Number(destination[key]) > 0) ? index + 1 : [],
  );

/** What is sent of the destinations: those without a store are left out. */
export const detailsOf = (destinations: readonly Destination[]): SlipContents['details'] =>
  destinations.flatMap(({ store, carton, nhua_lon, nhua_nho }) =>
    store
      ? {
          store_id: store.db_id,
          quantity: Number(carton),
          large_plastic_quantity: Number(nhua_lon),
          small_plastic_quantity: Number(nhua_nho),
        }
      : [],
  );
