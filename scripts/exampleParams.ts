import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

const root = join(__dirname, '../src');
const rooms = ['components/media', ...readdirSync(join(root, 'features')).map((name) => `features/${name}`)];

/** What each room's `examples.ts` exports. A room with routes has one: its type asks for what they need. */
const routeExamples: Record<string, object | undefined> = Object.assign(
  {},
  ...rooms
    .filter((room) => existsSync(join(root, room, 'routes.ts')))
    .flatMap((room) => Object.values(require(join(root, room, 'examples.ts')) as object)),
);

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

/** Believable parameters for a route, as `AppPage.open` takes them. */
export const exampleParams = (route: string) => sourceOf(routeExamples[route] ?? {});
