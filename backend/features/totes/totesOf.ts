import { perWorld, type World } from '../../world/createWorld';

export interface Tote {
  tote_id: string;
  type: 'S' | 'L' | 'Carton';
  seal_number: string | null;
  from_location: string;
  to_location: string;
  truck_id: string;
  /** Where it is: on its way to the store, in it, set aside there for a driver, or with him. */
  place: 'road' | 'store' | 'scannedOut' | 'returning';
}

interface Tracking {
  tote_id: string;
  action: 'In' | 'Out';
  store_id: number;
  employee_id: string;
}

const kinds = ['S', 'S', 'L', 'S', 'C', 'L', 'S', 'C'] as const;
const ON_THE_ROAD = 24;
const IN_THE_STORE = 16;

/** Each store has totes on their way and totes to give back; the first ones are S10001 with the seal 700001. */
export const totesOf = perWorld((world: World) => {
  const { depot } = world;
  const shops = world.stores.filter((store) => store !== depot);
  const totes = shops.flatMap(({ code }, store) =>
    Array.from({ length: ON_THE_ROAD + IN_THE_STORE }, (_, index): Tote => {
      const kind = kinds[index % kinds.length]!;
      const number = (store + 1) * 10_000 + index + 1;
      const isOnTheRoad = index < ON_THE_ROAD;
      return {
        tote_id: `${kind}${number}`,
        type: kind === 'C' ? 'Carton' : kind,
        seal_number: kind === 'C' ? null : String(690_000 + number),
        from_location: isOnTheRoad ? depot.code : code,
        to_location: isOnTheRoad ? code : depot.code,
        truck_id: `51C-${100 + store}.${10 + (store % 80)}`,
        place: isOnTheRoad ? 'road' : 'store',
      };
    }),
  );

  return {
    totes,
    /** What the warehouses have scanned, in that order. */
    trackings: [] as Tracking[],
    /** The deliveries that their stores have confirmed. */
    confirmed: new Set<string>(),
  };
});
