/**
 * Lays every screen out as phones do, then opens it in a browser while the services fail in every way, again while
 * they are awkward, and on the smallest phone, and says what it did wrong. `-- StoreList ProfileScreen --kind 500`
 * looks at some screens or some ways only, `-- --world phone`, `calm`, `awkward` or `small` at one of the four.
 */
import { parseArgs } from 'node:util';

import { routeTable } from '@/app/routeTable';
import type { RouteName } from '@/store/nav/RouteParams';

import { sweepPhones } from './sweep/phone/sweepPhones';
import { allKinds, allRoutes, sweepScreens } from './sweep/sweepScreens';
import { worldOf } from './sweep/visits';

/** The world without a browser, of one kind only. */
const PHONE = 'phone';

async function sweep() {
  const { values, positionals } = parseArgs({
    options: { kind: { type: 'string', multiple: true }, world: { type: 'string' } },
    allowPositionals: true,
  });
  const unknown = positionals.find((name) => !Object.hasOwn(routeTable, name));
  if (unknown) throw new Error(`There is no route ${unknown}`);
  const known = [PHONE, ...allKinds.map(String)];
  const unheardOf = values.kind?.find((kind) => !known.includes(kind));
  if (unheardOf) throw new Error(`There is no kind "${unheardOf}". There are: ${known.join(', ')}`);
  const isAsked = (kind: string, world: string) =>
    (values.kind?.includes(kind) ?? true) && world.startsWith(values.world ?? '');
  const kinds = allKinds.filter((kind) => isAsked(String(kind), worldOf(kind)));
  const isOnPhones = isAsked(PHONE, PHONE);
  if (kinds.length === 0 && !isOnPhones)
    throw new Error(`There is nothing of this kind in a world "${values.world}"`);

  const routes = positionals.length > 0 ? (positionals as RouteName[]) : allRoutes;
  const findings = isOnPhones ? await sweepPhones(routes, console.log) : [];
  if (kinds.length > 0)
    findings.push(...(await sweepScreens({ routes, kinds, onFinding: console.log })).findings);
  console.log(`sweep_findings ${findings.length}`);
  console.log(`sweep_screens ${routes.length}`);
  process.exitCode = findings.length > 0 ? 1 : 0;
}

sweep().catch((error: unknown) => {
  console.error(error);
  // A back end may still be running.
  process.exit(1);
});
