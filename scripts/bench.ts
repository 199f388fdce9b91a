/** Measures the app's speed and size, and prints one figure a line. `-- start dispatch` measures only these. */
import type { Browser } from 'playwright-core';

import { startBackend } from '../backend/startBackend';
import { openApp } from '../e2e/harness/openApp';
import { openBrowser } from '../e2e/harness/openBrowser';
import { measureBytecode } from './bench/measureBytecode';
import { measureDispatch } from './bench/measureDispatch';
import { measureList } from './bench/measureList';
import { measureModules } from './bench/measureModules';
import { measureStart } from './bench/measureStart';
import { measureStoreSearch } from './bench/measureStoreSearch';
import { measureTyping } from './bench/measureTyping';
import { webRoot } from './buildWeb';
import { compileGraphql } from './compileGraphql';

type Figures = Record<string, number>;

/** For what is measured in the running app, with an employee on home. */
async function onHome(
  browser: Browser,
  measure: (app: Awaited<ReturnType<typeof openApp>>) => Promise<Figures>,
) {
  const backend = await startBackend({ webRoot: webRoot() });
  const figures = await measure(await openApp(browser, backend, { signedInAs: 'storeManager' }));
  await backend.close();
  return figures;
}

const benches: Record<string, (browser: Browser) => Figures | Promise<Figures>> = {
  start: measureStart,
  modules: measureModules,
  dispatch: (browser) => onHome(browser, measureDispatch),
  list: (browser) => onHome(browser, measureList),
  stores: (browser) => onHome(browser, measureStoreSearch),
  typing: (browser) => onHome(browser, measureTyping),
  bytecode: measureBytecode,
};

async function bench(names: readonly string[]) {
  compileGraphql();
  const browser = await openBrowser();
  try {
    for (const [name, measure] of Object.entries(benches)) {
      if (names.length > 0 && !names.includes(name)) continue;
      for (const [figure, value] of Object.entries(await measure(browser))) {
        console.log(`${figure} ${Number(value.toPrecision(4))}`);
      }
    }
  } finally {
    await browser.close();
  }
}

bench(process.argv.slice(2)).catch((error: unknown) => {
  console.error(error);
  // A back end may still be running.
  process.exit(1);
});
