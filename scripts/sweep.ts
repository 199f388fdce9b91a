/**
 * Opens every screen while the services fail in every way, and says what it did wrong.
 * `-- --route StoreList --kind 500` looks at some screens or some ways only.
 */
import { parseArgs } from 'node:util';

import type { RouteName } from '@/store/nav/RouteParams';

import { sweepScreens, type VisitKind } from './sweep/sweepScreens';

const several = { type: 'string', multiple: true } as const;

async function sweep() {
  const { values } = parseArgs({ options: { route: several, kind: several } });
  const { findings, screens } = await sweepScreens({
    routes: values.route as RouteName[] | undefined,
    kinds: values.kind as VisitKind[] | undefined,
    onFinding: console.log,
  });
  console.log(`sweep_findings ${findings.length}`);
  console.log(`sweep_screens ${screens}`);
  process.exitCode = findings.length > 0 ? 1 : 0;
}

sweep().catch((error: unknown) => {
  console.error(error);
  process.exitCode = 1;
});
