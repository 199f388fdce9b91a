import { LocationFailure } from '@/platform/LocationFailure';
import { locate } from '@/platform/locator';

import { inSession } from '../authFailure';

export interface Coordinates {
  latitude: number;
  longitude: number;
}

/** Where the phone stands now. Rejects with a `LocationFailure`; a fix at 0 is a fix at no place. */
export async function getLocation(): Promise<Coordinates> {
  const { latitude, longitude } = (await inSession(locate())).coords;
  if (!latitude || !longitude) throw new LocationFailure('nowhere');
  return { latitude, longitude };
}
