/** Takes the pictures of all guides, or of those that are named: `npm run guides -- timekeeping`. */
import { existsSync, mkdirSync, readdirSync } from 'node:fs';
import { dirname, join, parse } from 'node:path';

import { guidePictures } from '../backend/features/help/answers';
import { startBackend } from '../backend/startBackend';
import type { AppPage } from '../e2e/harness/AppPage';
import { openApp } from '../e2e/harness/openApp';
import { openBrowser } from '../e2e/harness/openBrowser';
import { GUIDE_PICTURES_URL } from '../src/config/settings';
import { webRoot } from './buildWeb';
import type { GuideCamera, GuideWalk } from './guides/GuideWalk';

/** Always the same morning, so that a picture changes only when its screen does. */
const now = '2026-03-04T07:55:00+07:00';

const phone = { width: 360, height: 640 };
/** Guides show their pictures two wide and three high. */
const frame = { width: 360, height: 540 };

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

function createCamera(app: AppPage, folder: string): GuideCamera {
  async function take(name: string, clip: Box) {
    const path = join(folder, `${name}.jpg`);
    mkdirSync(dirname(path), { recursive: true });
    await app.page.screenshot({ path, type: 'jpeg', quality: 60, clip });
  }

  async function point(name: string, text: string) {
    await app.see(text);
    await app.page.waitForTimeout(700);
    // The closed drawer waits beside the screen, and has some of the same texts.
    const target = app.findAll(text).and(app.page.locator(':not([aria-hidden="true"] *)')).last();
    await target.scrollIntoViewIfNeeded();
    const box = await target.evaluate((element): Box => {
      const button = element.closest('[role=button], [role=tab]') ?? element;
      return button.getBoundingClientRect().toJSON();
    });
    const top = box.y + box.height / 2 - frame.height / 2;
    const y = Math.max(0, Math.min(top, phone.height - frame.height));

    const ring = await app.page.evaluateHandle(drawRing, box);
    await take(name, { x: 0, y, ...frame });
    await ring.evaluate((element) => element.remove());
  }
  return {
    app,
    point,
    tap: async (name, text) => {
      await point(name, text);
      await app.tap(text);
    },
    show: async (name) => {
      await app.page.waitForTimeout(700);
      await take(name, { x: 0, y: 0, ...phone });
    },
  };
}

/** Runs in the page. */
function drawRing({ x, y, width, height }: Box) {
  const left = Math.max(0, x - 6);
  const right = Math.max(0, window.innerWidth - x - width - 6);
  const ring = document.createElement('div');
  ring.style.cssText = `position: fixed; left: ${left}px; right: ${right}px; top: ${y - 6}px;
    height: ${height + 4}px; border: 4px solid #f99930; border-radius: 12px; z-index: 99999`;
  document.body.append(ring);
  return ring;
}

const modulesIn = (folder: string, pattern: RegExp) =>
  readdirSync(folder)
    .map((file) => parse(file).name)
    .filter((name) => pattern.test(name));

/** What other walks are made of. */
const parts = ['GuideWalk', 'walkCheck'];

async function takeGuides(wanted: readonly string[]) {
  const names = modulesIn(join(__dirname, 'guides'), /./).filter((name) => !parts.includes(name));
  const unknown = wanted.find((name) => !names.includes(name));
  if (unknown) throw new Error(`There is no scripts/guides/${unknown}.ts. There are: ${names.join(', ')}`);
  const browser = await openBrowser();
  for (const name of wanted.length > 0 ? wanted : names) {
    const { default: walk } = (await import(`./guides/${name}`)) as { default: GuideWalk };
    const backend = await startBackend({ webRoot: webRoot(), now });
    try {
      await walk(async (settings) => {
        const app = await openApp(browser, backend, { now, ...settings });
        await app.page.setViewportSize(phone);
        return createCamera(app, join(guidePictures, name));
      });
      console.log(`Took ${name}`);
    } catch (error) {
      // The other guides shall have their pictures all the same.
      console.error(`${name} got stuck:`, error);
      process.exitCode = 1;
    }
    await backend.close();
  }
  await browser.close();
}

/** The pictures that the guides and the FAQ name and nobody has taken. */
async function missingPictures() {
  const help = join(__dirname, '../src/features/help');
  const guides = modulesIn(join(help, 'shared/guides'), /^GUIDE_/).map((name) => `shared/guides/${name}`);
  const texts = await Promise.all(
    [...guides, 'faq/FAQ_QUESTIONS'].map(async (name) => JSON.stringify(await import(join(help, name)))),
  );
  const named = texts
    .join()
    .split(`${GUIDE_PICTURES_URL}/`)
    .slice(1)
    .map((text) => text.slice(0, text.indexOf('"')));
  return [...new Set(named)].filter((name) => !existsSync(join(guidePictures, name)));
}

takeGuides(process.argv.slice(2))
  .then(missingPictures)
  .then((missing) => missing.length > 0 && console.log(`Still missing:\n${missing.join('\n')}`))
  .catch((error: unknown) => {
    console.error(error);
    process.exit(1);
  });
