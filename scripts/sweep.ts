/**
 * Opens every screen while the services fail in every way, again while they are awkward, and on the smallest phone,
 * and says what it did wrong. `-- StoreList ProfileScreen --kind 500` looks at some screens or some ways only,
 * `-- --world awkward`, `calm` or `small` at one of the three.
 */
import { parseArgs } from 'node:util';

import { routeTable } from '@/app/routeTable';
import type { RouteName } from '@/store/nav/RouteParams';

import { allKinds, sweepScreens } from './sweep/sweepScreens';
import { worldOf } from './sweep/visits';

async function sweep() {
  const { values, positionals } = parseArgs({
    options: { kind: { type: 'string', multiple: true }, world: { type: 'string' } },
    allowPositionals: true,
  });
  const unknown = positionals.find((name) => !Object.hasOwn(routeTable, name));
  if (unknown) throw new Error(`There is no route ${unknown}`);
  const unheardOf = values.kind?.find((kind) => !allKinds.some((known) => String(known) === kind));
  if (unheardOf) throw new Error(`There is no kind "${unheardOf}". There are: ${allKinds.join(', ')}`);
  const kinds = allKinds.filter(
    (kind) => (values.kind?.includes(String(kind)) ?? true) && worldOf(kind).startsWith(values.world ?? ''),
  );
  if (kinds.length === 0) throw new Error(`There is nothing of this kind in a world "${values.world}"`);
  const { findings, screens } = await sweepScreens({
    routes: positionals.length > 0 ? (positionals as RouteName[]) : undefined,
    kinds,
    onFinding: console.log,
  });
  console.log(`sweep_findings ${findings.length}`);
  console.log(`sweep_screens ${screens}`);
  process.exitCode = findings.length > 0 ? 1 : 0;
}

sweep().catch((error: unknown) => {
  console.error(error);
  // A back end may still be running.
  process.exit(1);
});
