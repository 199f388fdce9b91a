import { rmSync } from 'node:fs';

import { chromium } from 'playwright-core';

import { findChromium } from '../../scripts/findChromium';
import { cameraFilm, showToCamera } from './cameraFilm';

/** Headless, with a made-up camera: `showToCamera` says what it sees. */
export async function openBrowser() {
  const executablePath = findChromium();
  if (!executablePath)
    throw new Error('No Chromium or Chrome found: install one, or name it in CHROMIUM_PATH');
  await showToCamera();
  const browser = await chromium.launch({
    executablePath,
    args: [
      '--no-sandbox',
      '--use-fake-device-for-media-stream',
      `--use-file-for-fake-video-capture=${cameraFilm}`,
    ],
  });
  browser.on('disconnected', () => rmSync(cameraFilm, { force: true }));
  return browser;
}
