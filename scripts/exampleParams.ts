import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

import type { Role } from '../backend/world/employees';

const root = join(__dirname, '../src');
const rooms = ['components/media', ...readdirSync(join(root, 'features')).map((name) => `features/${name}`)];

type ByRoute<Value> = Partial<Record<string, Value>>;

/** What each room's `examples.ts` exports. A room with routes has one: its type asks for what they need. */
const examples = rooms
  .filter((room) => existsSync(join(root, room, 'routes.ts')))
  .map((room) => {
    if (!existsSync(join(root, room, 'examples.ts'))) {
      throw new Error(`src/${room} needs an examples.ts: believable parameters for its routes`);
    }
    const { usedBy, ...params } = require(join(root, room, 'examples.ts')) as {
      usedBy?: Role | ByRoute<Role>;
    };
    const routes = Object.values(require(join(root, room, 'routes.ts')) as object) as object[];
    const names = routes.flatMap((table) => Object.keys(table));
    return {
      params: Object.assign({}, ...Object.values(params)) as ByRoute<object>,
      users: typeof usedBy === 'string' ? Object.fromEntries(names.map((name) => [name, usedBy])) : usedBy,
    };
  });
const routeExamples: ByRoute<object> = Object.assign({}, ...examples.map(({ params }) => params));
const routeUsers: ByRoute<Role> = Object.assign({}, ...examples.map(({ users }) => users));

/** Who visits stores sees most of the app. */
export const userOf = (route: string): Role => routeUsers[route] ?? 'areaManager';

/** A value as JavaScript, functions included, to hand it to a page. */
function sourceOf(value: unknown): string {
  if (typeof value === 'function') return String(value);
  if (Array.isArray(value)) return `[${value.map(sourceOf).join()}]`;
  if (typeof value !== 'object' || value === null) return JSON.stringify(value) ?? 'undefined';
  const members = Object.entries(value).map(
    ([name, member]) => `${JSON.stringify(name)}: ${sourceOf(member)}`,
  );
  return `{ ${members.join()} }`;
}

/** Believable parameters for a route. */
export const paramsOf = (route: string) => routeExamples[route] ?? {};

/** The same as `AppPage.open` takes them. */
export const exampleParams = (route: string) => sourceOf(paramsOf(route));
