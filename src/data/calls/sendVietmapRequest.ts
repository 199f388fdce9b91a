import { serviceKeys, VIET_MAP_URL } from '@/config/settings';

import { callService } from '../callService';
import { withParameters } from '../rest/withParameters';
import { ServiceError } from '../ServiceError';

/** What the provider finds helps to fill a form; nobody has to wait long for it. */
const PATIENCE = 10_000;

interface Question {
  path: 'search' | 'reverse';
  params: Record<string, string | number>;
}

export interface Place {
  geometry?: { coordinates?: readonly [longitude: number, latitude: number] };
  properties?: {
    label?: string;
    housenumber?: string;
    street?: string;
    /** The district, and its province. */
    county?: string;
    region?: string;
  };
}

/** Asks the map provider, who knows nothing of the app's users: neither token nor headers go there. */
export async function sendVietmapRequest({ path, params }: Question): Promise<readonly Place[]> {
  const parameters = { 'api-version': '1.1', apikey: serviceKeys.VIET_MAP_KEY, ...params };
  const address = withParameters(`${VIET_MAP_URL}/api/${path}`, parameters);
  const { status, text } = await callService(address, { method: 'GET' }, PATIENCE);
  if (status !== 200) throw new ServiceError();
  try {
    const answer = JSON.parse(text) as { data?: { features?: readonly Place[] } };
    return answer.data?.features ?? [];
  } catch {
    throw new ServiceError();
  }
}

/** What stands at a position; nothing where the provider knows of nothing. */
export async function placeAt({ latitude, longitude }: { latitude: number; longitude: number }) {
  const params = { 'point.lat': latitude, 'point.lon': longitude };
  return (await sendVietmapRequest({ path: 'reverse', params }))[0]?.properties;
}
