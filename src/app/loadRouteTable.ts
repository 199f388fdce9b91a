import { declareRoutes } from '@/store/nav/knownRoutes';

/** Sign-in stands before anybody asks where the other screens are. From then on, no route without a screen is opened. */
export async function loadRouteTable() {
  const { routeTable } = await import('./routeTable');
  declareRoutes(Object.keys(routeTable));
  return routeTable;
}
