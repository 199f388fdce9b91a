import type { RouteTable } from '@/navigation/ScreenLoader';
import type { RouteParams } from '@/store/nav/RouteParams';

import * as featureRoutes from './featureRoutes';

type FeatureTable = (typeof featureRoutes)[keyof typeof featureRoutes];
type AllOf<Tables> = (Tables extends unknown ? (table: Tables) => void : never) extends (
  table: infer Whole,
) => void
  ? Whole
  : never;

/** Where the code of each route's screen is. */
export const routeTable: RouteTable<RouteParams> = Object.assign(
  {},
  ...Object.values(featureRoutes),
) as AllOf<FeatureTable>;
