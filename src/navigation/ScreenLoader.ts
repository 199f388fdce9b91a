import type { ComponentType } from 'react';

import type { Role } from '../../backend/world/employees';

/** How a route finds its screen. The screen's code is loaded when the route is first opened. */
export type ScreenLoader = () => Promise<ComponentType>;

export type RouteTable<Routes> = { [Name in keyof Routes]: ScreenLoader };

/**
 * Believable parameters for each route that can't be opened without any; others may have them. Only the sweep
 * over all screens reads them, so nothing of them ships.
 */
export type RouteExamples<Routes> = Partial<Routes> & {
  [Name in keyof Routes as OpensBare<Routes[Name]> extends true ? never : Name]: Routes[Name];
};

/**
 * Who uses a feature's screens, where it isn't an area manager: one person for all of them, or for some. A feature's
 * `examples.ts` exports it as `usedBy`, and the sweep signs in as that person.
 */
export type RouteUsers<Routes> = Role | { [Name in keyof Routes]?: Role };

type OpensBare<Params> = undefined extends Params ? true : Record<never, never> extends Params ? true : false;
