/**
 * Takes pictures of the kit's gallery: one a page, at each width asked for.
 *
 *   npx tsx e2e/gallery/shoot.ts [--page=Buttons] [--width=390,320] [--height=640] [--text=1.3] [--out=/tmp/gallery]
 */
import { spawn } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { Page } from 'playwright-core';

import { compileGraphql } from '../../scripts/compileGraphql';
import { freePort } from '../../scripts/freePort';
import { openBrowser } from '../harness/openBrowser';

const asked = Object.fromEntries(
  process.argv.slice(2).map((argument) => argument.replace(/^--/, '').split('=') as [string, string]),
);
const out = asked.out ?? '/tmp/gallery';
const textScale = Number(asked.text ?? 1);
const height = Number(asked.height ?? 800);
const bundle = '/e2e/gallery/index.bundle?platform=web&dev=true&lazy=true&transform.reactCompiler=true';

const html = `<!doctype html><html lang="vi"><meta name="viewport" content="width=device-width">
<style>html,body,#root{height:100%;margin:0}#root{display:flex}</style>
<div id="root"></div><script src="${bundle}"></script></html>`;

/** Browsers have no system text size: every text is enlarged in place. */
const enlargeText = (page: Page) =>
  page.evaluate((scale) => {
    const texts = [...document.querySelectorAll<HTMLElement>('[dir="auto"], input, textarea')];
    const sizes = texts.map((text) => parseFloat(getComputedStyle(text).fontSize));
    texts.forEach((text, index) => (text.style.fontSize = `${(sizes[index] ?? 14) * scale}px`));
  }, textScale);

/** What compiles the kit while its pictures are taken. */
async function startBundler() {
  compileGraphql();
  const port = await freePort(8190);
  const expo = join(__dirname, '../../node_modules/expo/bin/cli');
  const bundler = spawn(process.execPath, [expo, 'start', `--port=${port}`, '--localhost'], {
    stdio: 'ignore',
    env: { ...process.env, EXPO_OFFLINE: '1' },
  });
  const server = `http://localhost:${port}`;
  while (!(await fetch(`${server}/status`).catch(() => undefined))?.ok) await wait(200);
  return { server, stop: () => bundler.kill() };
}

async function shoot() {
  mkdirSync(out, { recursive: true });
  // Cut off from the bundler, the page would load itself again and again.
  const browser = await openBrowser(['--disable-features=LocalNetworkAccessChecks']);
  const { server, stop } = await startBundler();
  try {
    for (const width of (asked.width ?? '390').split(',').map(Number)) {
      const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: 2 });
      // The first page waits until the kit is compiled.
      page.setDefaultTimeout(300_000);
      page.on('console', (message) => message.type() === 'error' && console.log(message.text()));
      page.on('pageerror', (error) => console.log(error.message));
      // The bundler's socket would load the page anew for every file that was saved since the last start.
      await page.routeWebSocket(/./, () => undefined);
      await page.route(`${server}/gallery*`, (route) =>
        route.fulfill({ body: html, contentType: 'text/html' }),
      );
      await page.goto(`${server}/gallery`);
      const names = await page
        .waitForFunction(() => (globalThis as { galleryPages?: string[] }).galleryPages)
        .then((pages) => pages.jsonValue());
      for (const name of names ?? []) {
        if (asked.page && !asked.page.split(',').includes(name)) continue;
        await page.goto(`${server}/gallery?page=${encodeURIComponent(name)}`);
        const content = page.locator('#gallery');
        await content.waitFor();
        await page.waitForTimeout(700);
        if (textScale !== 1) await enlargeText(page);
        const size = await content.evaluate((element) => element.scrollHeight);
        await page.setViewportSize({ width, height: Math.min(Math.max(size, height), 6000) });
        await page.waitForTimeout(200);
        const file = join(out, `${name}-${width}${textScale === 1 ? '' : `-x${textScale}`}.png`);
        await page.screenshot({ path: file });
        console.log(file);
        await page.setViewportSize({ width, height });
      }
      await page.close();
    }
  } finally {
    await browser.close();
    stop();
  }
}

void shoot();
