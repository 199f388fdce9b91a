import type { Page } from 'playwright-core';

import { PASSWORD } from '../../backend/world/createSessions';

interface ReactNode {
  memoizedProps?: { store?: object };
  child?: ReactNode;
  sibling?: ReactNode;
}

/** The app in a browser, used as a person would: by what is written on the screen. */
export class AppPage {
  /** What went wrong in the page and was caught by nobody. */
  readonly errors: Error[] = [];

  constructor(readonly page: Page) {
    page.on('pageerror', (error) => this.errors.push(error));
  }

  /** Waits until a text is on the screen. */
  async see(text: string) {
    await this.find(text).waitFor();
  }

  /** Touches a button, row or field by its text, label or placeholder. */
  async tap(text: string) {
    await this.find(text).tap();
  }

  async type(field: string, text: string) {
    await this.find(field).fill(text);
  }

  /** The phone's own back button. */
  async goBack() {
    await this.page.keyboard.press('Escape');
  }

  /**
   * Opens any route on top. Its parameters are written as JavaScript, so that they can hold callbacks:
   * `{ onSelected: (store) => console.log(store.name) }`.
   */
  async open(routeName: string, params = '{}') {
    await this.dispatch(`{ type: 'Navigation/NAVIGATE', routeName: '${routeName}', params: ${params} }`);
  }

  async signIn(employeeId: string, password: string = PASSWORD) {
    const fields = this.page.locator('input');
    await fields.first().fill(employeeId);
    await fields.last().fill(password);
    await this.tap('ĐĂNG NHẬP');
    await this.see('Danh mục Employee App');
  }

  /** Hands an action, written as JavaScript, to the app's store; gives the milliseconds that one time took. */
  dispatch(action: string, times = 1) {
    return this.inStore<number>(`(store) => {
      const action = ${action};
      const start = performance.now();
      for (let count = 0; count < ${times}; count++) store.dispatch(action);
      return (performance.now() - start) / ${times};
    }`);
  }

  /** Runs a function, written as JavaScript, with the app's store. */
  inStore<Result>(work: string): Promise<Result> {
    return this.page.evaluate((source) => {
      // The page offers tests no door of its own: React knows where the store is.
      const root = document.querySelector('#root') as unknown as Record<
        string,
        { stateNode: { current: ReactNode } }
      >;
      const key = Object.keys(root).find((name) => name.startsWith('__reactContainer$')) ?? '';
      const nodes = [root[key]?.stateNode.current];
      let store: object | undefined;
      while (!store && nodes.length > 0) {
        const node = nodes.pop();
        store = node?.memoizedProps?.store;
        if (node) nodes.push(node.sibling, node.child);
      }
      if (!store) throw new Error('The page has no store yet');
      return (new Function(`return (${source})`)() as (store: object) => Result)(store);
    }, work);
  }

  /** The topmost thing on the screen that carries the text. */
  find(text: string) {
    const { page } = this;
    return page
      .getByText(text, { exact: true })
      .or(page.getByLabel(text, { exact: true }))
      .or(page.getByPlaceholder(text, { exact: true }))
      .locator('visible=true')
      .last();
  }
}
