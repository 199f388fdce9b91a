/**
 * Every route of the app with the parameters that its screen reads. Each feature adds its own, in its `routes.ts`:
 * `declare module '@/store/nav/RouteParams' { interface RouteParams extends ShiftRoutes {} }`
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- the features fill it
export interface RouteParams {}

export type RouteName = keyof RouteParams;
