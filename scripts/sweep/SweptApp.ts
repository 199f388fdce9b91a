import type { Browser } from 'playwright-core';

import type { RouteName } from '@/store/nav/RouteParams';

import type { Failure } from '../../backend/server/createFailures';
import { startBackend, type Backend } from '../../backend/startBackend';
import type { Role } from '../../backend/world/employees';
import type { AppPage } from '../../e2e/harness/AppPage';
import { openApp } from '../../e2e/harness/openApp';
import { webRoot } from '../buildWeb';
import { exampleParams } from '../exampleParams';
import { Traffic } from './Traffic';

/** No call is answered as it should be; after the other failures the app may remember some. */
const refuses = (failure?: Failure) =>
  ([401, 403, 500, 'html', 'errors', 'offline', 'ignored'] satisfies Failure[]).some(
    (other) => other === failure,
  );

/** In which world a visit takes place: with services of one awkward kind, on a small phone, or neither. */
export type World = 'calm' | 'small' | `awkward ${number}`;

/** The running app with a back end of its own, brought back to home before each visit to a screen. */
export class SweptApp {
  readonly traffic: Traffic;
  /** Whether answers may lie in the app's caches, which would hide the next failure from it. */
  private knowsAnswers = true;
  /** Whether every call fails now. */
  isRefusing = false;

  private constructor(
    readonly backend: Backend,
    readonly app: AppPage,
    readonly user: Role,
    readonly world: World,
  ) {
    this.traffic = new Traffic(app.page);
    app.page.on('popup', (popup) => void popup.close());
  }

  static async open(browser: Browser, user: Role = 'areaManager', world: World = 'calm') {
    const awkward = Number(/\d/.exec(world)?.[0] ?? 0);
    const backend = await startBackend({ webRoot: webRoot(), awkward });
    const app = await openApp(browser, backend, { signedInAs: user, isSmall: world === 'small' });
    const swept = new SweptApp(backend, app, user, world);
    await swept.traffic.quiet();
    // The app writes its state a moment after it changed.
    await app.page.waitForTimeout(1000);
    const { origins } = await app.page.context().storageState();
    await app.page.addInitScript((items) => {
      if (window !== window.top) return;
      localStorage.clear();
      items.forEach(({ name, value }) => localStorage.setItem(name, value));
    }, origins[0]?.localStorage ?? []);
    return swept;
  }

  /** Starts the app anew, with an employee signed in. */
  async start(failure?: Failure) {
    this.break(failure);
    this.knowsAnswers = false;
    await this.app.page.reload();
    await this.app.see('Danh mục Employee App');
    await this.traffic.quiet();
    await this.app.inStore(`(store) => {
      globalThis.sawSessionDialog = false;
      store.subscribe(() => {
        sawSessionDialog ||= Boolean(store.getState().app.error?.buttons?.some(({ status }) => status));
      });
    }`);
  }

  /** Opens a screen over home while every call fails in this way, or none does. */
  async openRoute(route: RouteName, failure?: Failure) {
    this.break();
    const isHidden = failure && this.knowsAnswers;
    if (isHidden || !(await this.returnHome())) await this.start();
    this.forget();
    this.break(failure);
    if (!this.isRefusing) this.knowsAnswers = true;
    await this.app.open(route, exampleParams(route));
  }

  /** What went wrong until now counts no more. */
  forget() {
    this.app.errors.length = 0;
    this.traffic.forget();
  }

  break(failure?: Failure) {
    this.isRefusing = refuses(failure);
    if (failure) this.backend.fail('*', failure);
    else this.backend.mend();
  }

  /** The names of the open screens, the one on top last. */
  openRoutes() {
    return this.app.inStore<string[]>(
      '(store) => store.getState().nav.routes[0].routes.map(({ routeName }) => routeName)',
    );
  }

  async close() {
    await this.app.page.context().close();
    await this.backend.close();
  }

  /** Closes all that is open; gives false where that leaves something behind. */
  private async returnHome() {
    if (this.app.errors.length > 0) return false;
    await this.app.inStore(`(store) => {
      store.dispatch({ type: 'Nav/NAV_HOME' });
      store.dispatch({ type: 'App/APP_SET_PROPS', payload: { key: 'state' } });
      sawSessionDialog = false;
    }`);
    const dialogs = await this.app.page.locator('[role=alertdialog]:visible').count();
    return dialogs === 0 && (await this.openRoutes()).join() === 'Home';
  }
}
