import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Browser } from 'playwright-core';

import { startBackend, type Backend } from '../../backend/startBackend';
import { findChromium } from '../../scripts/findChromium';
import { webRoot } from '../../scripts/buildWeb';
import type { AppPage } from './AppPage';
import { openApp, type AppSettings } from './openApp';
import { openBrowser } from './openBrowser';

interface Tools {
  backend: Backend;
  openApp: (settings?: AppSettings) => Promise<AppPage>;
}

const pictures = join(__dirname, '../../dist/failed');

const testInBrowser = findChromium() ? test : test.skip;
const TIME_LIMIT = 180_000;

let browser: Browser | undefined;
afterAll(() => browser?.close());

/**
 * A test of the whole app in a browser, with a back end of its own. It also fails when the page throws,
 * and leaves a picture of every page that was open when it failed.
 */
export function appTest(name: string, steps: (tools: Tools) => Promise<void>) {
  testInBrowser(
    name,
    async () => {
      browser ??= await openBrowser();
      const backend = await startBackend({ webRoot: webRoot() });
      const apps: AppPage[] = [];
      try {
        await steps({
          backend,
          openApp: async (settings) => {
            const app = await openApp(browser!, backend, settings);
            apps.push(app);
            return app;
          },
        });
        for (const app of apps) expect(app.errors).toEqual([]);
      } catch (error) {
        mkdirSync(pictures, { recursive: true });
        for (const [index, { page }] of apps.entries()) {
          await page.screenshot({ path: join(pictures, `${name.replace(/\W+/g, ' ')} ${index + 1}.png`) });
        }
        throw error;
      } finally {
        await Promise.all(apps.map(({ page }) => page.context().close()));
        await backend.close();
      }
    },
    TIME_LIMIT,
  );
}
