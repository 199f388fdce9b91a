import type { RouteName } from './RouteParams';

let known: ReadonlySet<string> | undefined;

/** The shell says which routes have a screen, before anything but its own buttons can name one: no other is opened. */
export function declareRoutes(names: readonly string[]) {
  known = new Set(names);
}

export const isKnownRoute = (name: unknown): name is RouteName =>
  typeof name === 'string' && (known?.has(name) ?? true);
