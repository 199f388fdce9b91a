import { join } from 'node:path';
import type { Browser } from 'playwright-core';

import { startBackend } from '../../backend/startBackend';
import { webRoot } from '../buildWeb';
import { runExpo } from '../runExpo';
import { median } from './median';

/** Fewer judge the same code differently by a quarter. */
const RUNS = 40;

/** Opens a page as on a first visit, and waits until it shows a text. */
async function openFresh(browser: Browser, url: string, text: string) {
  const context = await browser.newContext({ viewport: { width: 412, height: 915 }, isMobile: true });
  const page = await context.newPage();
  await page.goto(url, { waitUntil: 'commit' });
  const shown = await page.waitForFunction(
    (text) => {
      if (!document.body?.textContent?.includes(text)) return undefined;
      const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      const scripts = files.filter(({ name }) => name.endsWith('.js'));
      return {
        time: performance.now(),
        scriptBytes: scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
      };
    },
    text,
    { polling: 'raf' },
  );
  const result = (await shown.jsonValue())!;
  await context.close();
  return result;
}

/** How much longer this app takes to its first screen than an app that does nothing, both opened in turn. */
export async function measureStart(browser: Browser) {
  const emptyRoot = join(__dirname, '../../dist/empty');
  runExpo(['export', '--platform', 'web', '--output-dir', emptyRoot], { cwd: join(__dirname, 'emptyApp') });
  const ours = await startBackend({ webRoot: webRoot() });
  const empty = await startBackend({ webRoot: emptyRoot });
  const times = { ours: [] as number[], empty: [] as number[] };
  let scriptBytes = 0;
  for (let run = 0; run < RUNS; run++) {
    times.empty.push((await openFresh(browser, empty.url, 'An empty app')).time);
    const start = await openFresh(browser, ours.url, 'MÃ NHÂN VIÊN');
    times.ours.push(start.time);
    scriptBytes = start.scriptBytes;
  }
  await Promise.all([ours.close(), empty.close()]);
  return {
    start_ratio: median(times.ours) / median(times.empty),
    start_ms: median(times.ours),
    first_script_kb: scriptBytes / 1024,
  };
}
