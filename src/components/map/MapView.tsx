import { loadable } from '@/components/loadable';
import { PageSpinner } from '@/components/states/PageSpinner';

/** Comes with a library of its own, which is loaded with the first map. */
export const MapView = loadable(
  async () => (await import('@/platform/MapView')).MapView,
  () => <PageSpinner />,
);
