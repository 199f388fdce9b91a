import { chromium } from 'playwright-core';

import { findChromium } from '../../scripts/findChromium';

/** Elsewhere there is nothing, and the browser knows so at once: a busy machine may take long to find no address. */
const onlyHere = '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost, EXCLUDE 127.0.0.1';

/** Headless, with a made-up camera. */
export function openBrowser(args: readonly string[] = []) {
  const executablePath = findChromium();
  if (!executablePath)
    throw new Error('No Chromium or Chrome found: install one, or name it in CHROMIUM_PATH');
  return chromium.launch({
    executablePath,
    args: ['--no-sandbox', '--use-fake-device-for-media-stream', onlyHere, ...args],
  });
}
