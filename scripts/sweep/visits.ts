import type { RouteName } from '@/store/nav/RouteParams';

import type { Failure } from '../../backend/server/createFailures';
import { fillForm } from './fillForm';
import { findBarriers } from './findBarriers';
import { findButtons, press, type FoundButton } from './findButtons';
import { findCrowding } from './findCrowding';
import { findFaults } from './findFaults';
import type { SweptApp, World } from './SweptApp';

/** A way to treat one screen badly; gives what the screen did wrong. */
type Visit = (swept: SweptApp, route: RouteName) => Promise<string[]>;

/** These two open with the app. */
const opensAtStart = (route: RouteName) => route === 'Home';

async function open(swept: SweptApp, route: RouteName, failure?: Failure) {
  if (!opensAtStart(route)) return swept.openRoute(route, failure);
  swept.forget();
  return swept.start(failure);
}

const opened =
  (failure?: Failure): Visit =>
  async (swept, route) => {
    await open(swept, route, failure);
    return [...(await findFaults(swept)), ...(await findBarriers(swept.app.page))];
  };

/** Looks at the screen on the smallest phone. */
const crowded: Visit = async (swept, route) => {
  await open(swept, route);
  return [...(await findFaults(swept)), ...(await findCrowding(swept.app.page))];
};

/** Closes the screen before its answers come. */
const leftEarly: Visit = async (swept, route) => {
  if (opensAtStart(route)) return [];
  await swept.openRoute(route, { delay: 400 });
  await swept.app.page.waitForTimeout(200);
  await swept.app.goBack();
  return findFaults(swept);
};

/** Fills in the form and presses each button, while every call that follows ends in this way, or is answered. */
const pressed =
  (failure?: Failure): Visit =>
  async (swept, route) => {
    const faults: string[] = [];
    await openFilled(swept, route);
    for (const { name } of await findButtons(swept.app)) {
      const find = async () => (await findButtons(swept.app)).find((button) => button.name === name);
      let button = await find();
      if (!button) {
        // The last one led elsewhere. Else the form stays, with what was chosen in it.
        await openFilled(swept, route);
        button = await find();
      }
      if (!button) continue;
      swept.forget();
      swept.break(failure);
      for (const fault of await pressThrough(swept, route, button)) faults.push(`"${name}" ${fault}`);
      swept.break();
    }
    return faults;
  };

async function openFilled(swept: SweptApp, route: RouteName) {
  await open(swept, route);
  await swept.traffic.quiet();
  await fillForm(swept.app);
}

const MOST_QUESTIONS = 4;
/** Until then a sheet is on its way in. */
const SLIDE = 250;

/** Presses a button, and says yes to what it asks. */
async function pressThrough(swept: SweptApp, route: RouteName, button: FoundButton): Promise<string[]> {
  const { app, traffic } = swept;
  const before = await app.page.innerText('body');
  const known = new Set((await findButtons(app)).map(({ name }) => name));
  let next: FoundButton | undefined = button;
  for (let question = 0; next && question <= MOST_QUESTIONS; question++) {
    if (!(await press(app, next))) return [];
    await app.page.waitForTimeout(SLIDE);
    const faults = await findFaults(swept, before);
    if (faults.length > 0) return faults;
    const routes = await swept.openRoutes();
    if (!routes.includes(route)) {
      const isExplained = (await app.page.locator('[role=alertdialog]:visible').count()) > 0;
      return swept.isRefusing && traffic.writes > 0 && !isExplained
        ? ['closes the screen as if all had gone well']
        : [];
    }
    if (routes.at(-1) !== route) return [];
    const buttons = await findButtons(app);
    next = buttons.findLast(({ name }) => !known.has(name));
    buttons.forEach(({ name }) => known.add(name));
  }
  return [];
}

/** Those whose answers the app could remember come last: the app starts anew after them. */
export const visits = {
  401: opened(401),
  403: opened(403),
  500: opened(500),
  html: opened('html'),
  errors: opened('errors'),
  offline: opened('offline'),
  empty: opened('empty'),
  'left early': leftEarly,
  working: opened(),
  'pressed, 401': pressed(401),
  'pressed, errors': pressed('errors'),
  'pressed, html': pressed('html'),
  'pressed, offline': pressed('offline'),
  // What awkward services answer is bad enough. A single record shows only some of its gaps in each of their worlds.
  'awkward 1': opened(),
  'awkward 1, pressed': pressed(),
  'awkward 1, ignored': pressed('ignored'),
  'awkward 2': opened(),
  'awkward 3': opened(),
  small: crowded,
} satisfies Record<string, Visit>;

export type VisitKind = keyof typeof visits;

export const worldOf = (kind: VisitKind) =>
  (/^(awkward \d|small)/.exec(String(kind))?.[0] ?? 'calm') as World;
