import { chromium } from 'playwright-core';

import { findChromium } from '../../scripts/findChromium';

/** Headless, with a made-up camera. */
export function openBrowser(args: readonly string[] = []) {
  const executablePath = findChromium();
  if (!executablePath)
    throw new Error('No Chromium or Chrome found: install one, or name it in CHROMIUM_PATH');
  return chromium.launch({
    executablePath,
    args: ['--no-sandbox', '--use-fake-device-for-media-stream', ...args],
  });
}
