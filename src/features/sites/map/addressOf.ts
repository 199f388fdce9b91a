import { withinLimit } from '@/data/callService';
import { placeAt } from '@/data/calls/sendVietmapRequest';
import type { MapPosition } from '@/platform/MapView.types';

import type { PlaceOnMap } from '../shared/SitePlace';

const PATIENCE = 5_000;

/** For what a position is better with, and can do without: nothing, where it fails or takes long. */
export const soon = <Result>(help: Promise<Result>) => withinLimit(help, PATIENCE).catch(() => undefined);

/** Street and house number of a position, as far as the map provider knows them. */
export async function addressOf(
  position: MapPosition,
): Promise<Pick<PlaceOnMap, 'streetName' | 'streetNumber'>> {
  const place = await soon(placeAt(position));
  return { streetName: place?.street, streetNumber: place?.housenumber };
}
