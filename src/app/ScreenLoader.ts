import type { ComponentType } from 'react';

/** How a route finds its screen. The screen's code is loaded when the route is first opened. */
export type ScreenLoader = () => Promise<ComponentType>;

export type RouteTable<Routes> = { [Name in keyof Routes]: ScreenLoader };
