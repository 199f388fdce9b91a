import type { RouteTable, ScreenLoader } from '@/navigation/ScreenLoader';
import type { RouteParams } from '@/store/nav/RouteParams';

import * as featureRoutes from './featureRoutes';
import { unbuiltRoutes, type UnbuiltRoutes } from './unbuiltRoutes';

type FeatureTable = (typeof featureRoutes)[keyof typeof featureRoutes];
type AllOf<Tables> = (Tables extends unknown ? (table: Tables) => void : never) extends (
  table: infer Whole,
) => void
  ? Whole
  : never;

const built: AllOf<FeatureTable> = Object.assign({}, ...Object.values(featureRoutes));

const openUnbuilt: ScreenLoader = async () => (await import('./UnbuiltScreen')).UnbuiltScreen;

/** Where the code of each route's screen is. */
export const routeTable: RouteTable<RouteParams> = {
  ...built,
  ...(Object.fromEntries(unbuiltRoutes.map((name) => [name, openUnbuilt])) as RouteTable<UnbuiltRoutes>),
};
