/** Routes whose screens are still to come. Each says so when it is opened; a feature that arrives takes its lines away. */
export const unbuiltRoutes = [
] as const;

/** Their screens will say what they read; until then they may be given anything. */
export type UnbuiltRoutes = {
  [Name in (typeof unbuiltRoutes)[number]]: object | Record<string, unknown> | undefined;
};

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends UnbuiltRoutes {}
}
