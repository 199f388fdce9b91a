import { placeAt } from '@/data/calls/sendVietmapRequest';
import type { MapPosition } from '@/platform/MapView.types';

import type { PlaceOnMap } from '../shared/SitePlace';

/** Street and house number of a position, as far as the map provider knows them. */
export async function addressOf(
  position: MapPosition,
): Promise<Pick<PlaceOnMap, 'streetName' | 'streetNumber'>> {
  const place = await placeAt(position).catch(() => undefined);
  return { streetName: place?.street, streetNumber: place?.housenumber };
}
