import { availableParallelism } from 'node:os';

import { routeTable } from '@/app/routeTable';
import type { RouteName } from '@/store/nav/RouteParams';

import { openBrowser } from '../../e2e/harness/openBrowser';
import { userOf } from '../exampleParams';
import { SweptApp } from './SweptApp';
import { visits, worldOf, type VisitKind } from './visits';

interface Sweep {
  routes?: readonly RouteName[];
  kinds?: readonly VisitKind[];
  /** Visits each screen in one of these ways only, in turn. */
  isQuick?: boolean;
  onFinding?: (finding: string) => void;
}

export const allRoutes = Object.keys(routeTable) as RouteName[];
export const allKinds = Object.keys(visits) as VisitKind[];

/** What would be a fault on any other screen. */
const usualFaults: { [Name in RouteName]?: string } = {
  // An empty page is all that it is.
  PlaceholderScreen: 'stays blank',
  // These have no session that could end: a refusal means a wrong password.
  Login: 'hides the session dialog',
  UPDATE_PASS_NOT_LOGIN_SCREEN: 'hides the session dialog',
};

/** What is claimed of services that answer nothing to a success either: that they ignored it can't be known. */
const claimsInSilence: { [Name in RouteName]?: string } = {
  ChangePasswordScreen: 'Cập nhật thành công',
  InforPopupScreen: 'Mã OTP đã được gửi thành công',
  OPT_POPUP_SCREEN: 'Xác nhận email thành công',
  GiftExchangeDetailScreen: 'Gửi mã OTP thành công',
};

const isUsual = (route: RouteName, kind: VisitKind, fault: string) =>
  [usualFaults[route], kind === 'awkward 1, ignored' && claimsInSilence[route]].some(
    (usual) => usual && fault.includes(usual),
  );

/** Visits every screen in every way, several apps side by side. */
export async function sweepScreens({
  routes = allRoutes,
  kinds = allKinds,
  isQuick = false,
  onFinding,
}: Sweep = {}) {
  const worlds = [...new Set(kinds.map(worldOf))];
  // One after the other for each world and person: a change of either starts an app anew.
  const byPerson = routes.toSorted((one, other) => userOf(one).localeCompare(userOf(other)));
  const waiting = worlds.flatMap((world) =>
    byPerson
      .map((route) => ({
        route,
        world,
        kinds: kindsFor(route).filter((kind) => worldOf(kind) === world),
      }))
      .filter((visited) => visited.kinds.length > 0),
  );
  const findings: string[] = [];
  const browser = await openBrowser();

  const report = (finding: string) => {
    findings.push(finding);
    onFinding?.(finding);
  };

  async function visit(swept: SweptApp, route: RouteName, kind: VisitKind) {
    try {
      const faults = await visits[kind](swept, route);
      for (const fault of faults) if (!isUsual(route, kind, fault)) report(`${route} (${kind}): ${fault}`);
    } catch (error) {
      report(`${route} (${kind}): can't be visited, ${String(error).split('\n')[0]}`);
      // The next visit starts the app anew.
      swept.app.errors.push(error as Error);
    }
  }

  function kindsFor(route: RouteName): readonly VisitKind[] {
    const turn = routes.indexOf(route) % kinds.length;
    return isQuick ? kinds.slice(turn, turn + 1) : kinds;
  }

  async function visitAll() {
    let swept: SweptApp | undefined;
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const { route, world } = next;
      const user = userOf(route);
      if (swept?.user !== user || swept.world !== world) {
        await swept?.close();
        swept = await SweptApp.open(browser, user, world);
      }
      for (const kind of next.kinds) await visit(swept, route, kind);
    }
    await swept?.close();
  }

  try {
    const apps = Math.min(routes.length, Math.max(2, Math.floor(availableParallelism() / 2)));
    await Promise.all(Array.from({ length: apps }, visitAll));
  } finally {
    await browser.close();
  }
  return { findings, screens: routes.length };
}
