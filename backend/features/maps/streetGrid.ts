import { provinces, streets } from '../../world/places';
import { distance, type Position } from '../../world/stores';

/** Degrees between two streets that run the same way: about 200 m. */
const STEP = 0.0018;
/** Degrees from a district's centre to where its streets end: all its stores lie within. */
const REACH = 0.0126;
/** Metres from a street to the houses that still belong to it. */
const HOUSES = 80;

interface Street {
  name: string;
  isMain: boolean;
  /** The latitude of a street that runs east, or the longitude of one that runs north. */
  at: number;
}

type Way = 'east' | 'north';

const rounded = (degrees: number) => Math.round(degrees * 1e5) / 1e5;

/** The streets of one way are counted over the whole country, so that neighbouring districts share them. */
function streetNumber(index: number, way: Way): Street {
  const bend = ((index * 37) % 11) / 11 - 0.5;
  return {
    name: streets[(index * 7 + (way === 'east' ? 0 : 18)) % streets.length]!,
    isMain: index % 4 === 0,
    at: rounded((index + bend * 0.4) * STEP),
  };
}

const streetsAround = (degrees: number, way: Way) => {
  const first = Math.ceil((degrees - REACH) / STEP);
  return Array.from({ length: Math.floor((2 * REACH) / STEP) }, (_, index) =>
    streetNumber(first + index, way),
  );
};

export const districts = provinces.flatMap((province) =>
  Object.entries(province.districts).map(([name, [latitude, longitude]]) => ({
    name,
    province: province.name,
    latitude,
    longitude,
  })),
);

/** The lines of all streets, as a map takes them: the longitude first. */
export const streetLines = (isMain: boolean) =>
  districts.flatMap(({ latitude, longitude }) => {
    const [south, north] = [rounded(latitude - REACH), rounded(latitude + REACH)];
    const [west, east] = [rounded(longitude - REACH), rounded(longitude + REACH)];
    const wanted = (street: Street) => street.isMain === isMain;
    return [
      ...streetsAround(latitude, 'east')
        .filter(wanted)
        .map(({ at }) => [
          [west, at],
          [east, at],
        ]),
      ...streetsAround(longitude, 'north')
        .filter(wanted)
        .map(({ at }) => [
          [at, south],
          [at, north],
        ]),
    ];
  });

/** House numbers grow along a street, and begin anew after a few kilometres. */
const houseAt = (degrees: number) => 1 + Math.floor(((degrees % 0.03) / 0.03) * 480);

/** The district that lies here, and the house, unless this is far from any street; nothing outside the towns. */
export function addressAt(position: Position) {
  const { latitude, longitude } = position;
  const district = districts.find(
    (other) => Math.abs(other.latitude - latitude) < REACH && Math.abs(other.longitude - longitude) < REACH,
  );
  if (!district) return undefined;
  const near = [
    ...streetsAround(latitude, 'east').map((street) => ({
      street,
      metres: distance(position, { latitude: street.at, longitude }),
      house: houseAt(longitude),
    })),
    ...streetsAround(longitude, 'north').map((street) => ({
      street,
      metres: distance(position, { latitude, longitude: street.at }),
      house: houseAt(latitude),
    })),
  ].sort((one, other) => one.metres - other.metres)[0]!;
  if (near.metres > HOUSES) return { district };
  return { housenumber: String(near.house), street: near.street.name, district };
}
