import { withinLimit } from '@/data/callService';
import { placeAt } from '@/data/calls/sendVietmapRequest';
import type { MapPosition } from '@/platform/MapView.types';

import type { PlaceOnMap } from '../shared/SitePlace';
import { isSamePosition } from './isSamePosition';

const PATIENCE = 5_000;

/** For what a position is better with, and can do without: nothing, where it fails or takes long. */
export const soon = <Result>(help: Promise<Result>) => withinLimit(help, PATIENCE).catch(() => undefined);

/**
 * Street and house number of a position, as far as the map provider knows them. The one that was `known` before keeps
 * the address that stands beside it.
 */
export async function addressOf(
  position: MapPosition,
  known: MapPosition | null = null,
): Promise<Pick<PlaceOnMap, 'streetName' | 'streetNumber'>> {
  if (known && isSamePosition(position, known)) return {};
  const place = await soon(placeAt(position));
  return { streetName: place?.street, streetNumber: place?.housenumber };
}
