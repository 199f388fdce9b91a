import type { RouteName } from './RouteParams';

let known: ReadonlySet<string> | undefined;

/** The shell says at start which routes have a screen: no other is ever opened. */
export function declareRoutes(names: readonly string[]) {
  known = new Set(names);
}

export const isKnownRoute = (name: unknown): name is RouteName =>
  typeof name === 'string' && (known?.has(name) ?? true);
