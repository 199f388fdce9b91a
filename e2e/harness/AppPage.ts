import { errors, type FileChooser, type Locator, type Page } from 'playwright-core';

import { PASSWORD } from '../../backend/world/createSessions';
import { drawPicture } from '../../backend/world/drawPicture';
import type { Position, Store } from '../../backend/world/stores';
import { showToCamera, type CodeFormat } from './camera';

interface ReactNode {
  memoizedProps?: { store?: object };
  child?: ReactNode;
  sibling?: ReactNode;
}

const photoOf = (name: string) => ({
  name: `${name}.svg`,
  mimeType: 'image/svg+xml',
  buffer: Buffer.from(drawPicture(name)),
});

/** The app in a browser, used as a person would: by what is written on the screen. */
export class AppPage {
  /** What went wrong in the page and was caught by nobody. */
  readonly errors: Error[] = [];

  private readonly photos: string[] = [];
  private lastTap = { x: 0, y: 0 };

  constructor(readonly page: Page) {
    page.on('pageerror', (error) => this.errors.push(error));
    page.on('filechooser', (chooser) => void this.choosePhotos(chooser));
  }

  /** Waits until a text is on the screen. */
  async see(text: string) {
    await this.reach(text, (found) => found.waitFor());
  }

  /** Touches a button, row or field by its text, label or placeholder: the one that a finger can reach. */
  async tap(text: string) {
    await this.see(text);
    const isReachable = await this.findAll(text).evaluateAll((elements) =>
      elements.map((element) => {
        element.scrollIntoView({ block: 'nearest', inline: 'nearest' });
        const { left, top, width, height } = element.getBoundingClientRect();
        const hit = document.elementFromPoint(left + width / 2, top + height / 2);
        return element.contains(hit) || Boolean(hit?.contains(element));
      }),
    );
    const index = isReachable.lastIndexOf(true);
    await this.reach(text, async (found) => {
      const target = index < 0 ? found : this.findAll(text).nth(index);
      await this.pauseBefore(target);
      await target.tap();
    });
  }

  async type(field: string, text: string) {
    await this.reach(field, (found) => found.fill(text));
  }

  /** What the camera sees from now on: a code, or nothing but a grey wall. */
  async showToCamera(text?: string, format?: CodeFormat) {
    await showToCamera(this.page, text, format);
  }

  /**
   * The photos that are taken or picked when the app asks for some, each with its name written on it.
   * Where they run out, there is always another.
   */
  givePhotos(...names: string[]) {
    this.photos.push(...names);
  }

  /** Carries the phone to another place. */
  async standAt({ latitude, longitude }: Position) {
    await this.page.context().setGeolocation({ latitude, longitude });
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

  /** Has the employee work in this store, wherever the phone is. */
  async workIn(store: Store) {
    const payload = JSON.stringify({ store, storeSelected: [store] });
    await this.dispatch(`{ type: 'User/USER_RESET_STATE_BY_KEY', payload: ${payload} }`);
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
    return this.findAll(text).last();
  }

  findAll(text: string) {
    const { page } = this;
    return page
      .getByText(text, { exact: true })
      .or(page.getByLabel(text, { exact: true }))
      .or(page.getByPlaceholder(text, { exact: true }))
      .locator('visible=true');
  }

  /** The app takes a second tap on one spot for a slip while nobody can have seen what has come there. */
  private async pauseBefore(target: Locator) {
    const box = await target.boundingBox();
    if (!box) return;
    const { lastTap } = this;
    this.lastTap = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
    const isSameSpot = Math.hypot(this.lastTap.x - lastTap.x, this.lastTap.y - lastTap.y) < 20;
    if (isSameSpot) await this.page.waitForTimeout(300);
  }

  /** Whoever looks for something in vain hears what is on the screen instead. */
  private async reach(text: string, act: (found: Locator) => Promise<void>) {
    const found = this.find(text);
    try {
      await act(found);
    } catch (error) {
      if (!(error instanceof errors.TimeoutError)) throw error;
      const fault = (await found.count()) > 0 ? `No finger reaches "${text}"` : `Nothing says "${text}"`;
      throw new Error(`${fault} on this screen: ${await this.words()}`);
    }
  }

  private async words() {
    const texts = await this.page.locator('body').innerText();
    const parts = texts.split(/\s*\n\s*/);
    return parts.filter((part) => /[\p{L}\p{N}]/u.test(part)).join(' | ');
  }

  private async choosePhotos(chooser: FileChooser) {
    const names = this.photos.splice(0, chooser.isMultiple() ? Infinity : 1);
    // The page may be gone by now.
    await chooser.setFiles((names.length > 0 ? names : ['Ảnh']).map(photoOf)).catch(() => {});
  }
}
