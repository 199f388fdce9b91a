import { sendVietmapRequest } from '@/data/calls/sendVietmapRequest';
import type { MapPosition } from '@/platform/MapView.types';

import type { PlaceOnMap } from '../shared/SitePlace';

/** Street and house number of a position, as far as the map provider knows them. */
export async function addressOf({
  latitude,
  longitude,
}: MapPosition): Promise<Pick<PlaceOnMap, 'streetName' | 'streetNumber'>> {
  try {
    const params = { 'point.lat': latitude, 'point.lon': longitude };
    const [nearest] = await sendVietmapRequest({ path: 'reverse', params });
    return { streetName: nearest?.properties?.street, streetNumber: nearest?.properties?.housenumber };
  } catch {
    return {};
  }
}
