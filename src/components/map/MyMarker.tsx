import { loadable } from '@/components/loadable';

/** What stands at a place of a `MapView`, as its child. */
export const MyMarker = loadable(async () => (await import('@/platform/MapView')).MyMarker);
