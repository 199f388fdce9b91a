/**
 * Shows the built app's screens as pictures. Steps are taken in the order in which they are written:
 *
 *   npx tsx scripts/look.ts --as pharmacist --fail StoreListQuery=500 --route StoreList --out failed.png \
 *     --fail StoreListQuery=mend --tap 'Thử lại' --out list.png --calls
 */
import { parseArgs } from 'node:util';

import { routeTable } from '@/app/routeTable';

import { failureKinds, type Failure } from '../backend/server/createFailures';
import { startBackend, type CallRecord } from '../backend/startBackend';
import type { Role } from '../backend/world/employees';
import type { AppPage } from '../e2e/harness/AppPage';
import { openApp } from '../e2e/harness/openApp';
import { openBrowser } from '../e2e/harness/openBrowser';
import { webRoot } from './buildWeb';
import { exampleParams } from './exampleParams';
import { Traffic } from './sweep/Traffic';

const HELP = `Where to start:
  --position LAT,LONG  where the phone is, in place of the pharmacist's store; "none" refuses the permission
  --phone ios          an iPhone in place of an Android phone
  --small              a phone of 320 × 568 points whose texts are enlarged to 130 %
  --now TIME           what time the services think it is, such as 2026-03-04T08:00:00+07:00
Steps:
  --as ROLE            go on at the phone of a pharmacist, storeManager, areaManager, warehouse or outsider, who is
                       signed in; without it the app starts signed out
  --route NAME         open a route, with the parameters of its feature's examples.ts or of a --params before it
  --params '{ id: 1 }' parameters in JavaScript
  --tap TEXT           touch what carries this text, label or placeholder, and can be reached by a finger
  --type FIELD=TEXT    fill a field, found by its label or placeholder
  --see TEXT           wait for a text
  --wait MS            wait (screens get 700 ms before a picture anyway)
  --scan CODE          hold a code before the camera: bars for 13 digits, else a QR code; "" takes it away
  --photo NAME         a photo for when the app next asks for one, with its name on it; several queue up
  --fail CALL=KIND     make calls fail: ${Object.keys(failureKinds).join(', ')}; CALL=mend ends it
  --calls              print the calls that were made since the last --calls
  --back               the phone's back button
  --keyboard           bring up a keyboard, or put it away: what remains of the window is lower by it
  --out FILE           take a picture

The app is built when its sources have changed. Any number of looks can run at once.`;

const step = { type: 'string', multiple: true } as const;
const { values, tokens } = parseArgs({
  tokens: true,
  options: {
    help: { type: 'boolean' },
    position: { type: 'string' },
    phone: { type: 'string' },
    small: { type: 'boolean' },
    now: { type: 'string' },
    as: step,
    params: step,
    route: step,
    tap: step,
    type: step,
    see: step,
    wait: step,
    scan: step,
    photo: step,
    fail: step,
    calls: { type: 'boolean', multiple: true },
    back: { type: 'boolean', multiple: true },
    keyboard: { type: 'boolean', multiple: true },
    out: step,
  },
});

function positionOf(text: string | undefined) {
  if (!text) return undefined;
  const [latitude, longitude] = text.split(',').map(Number);
  return latitude && longitude ? { latitude, longitude } : null;
}

/** "name=value", where the name may hold anything but the last "=". */
const halves = (text: string) =>
  [text.slice(0, text.lastIndexOf('=')), text.slice(text.lastIndexOf('=') + 1)] as const;

const SMALL_KEYBOARD = 230;
const KEYBOARD = 290;

const isStart = ['position', 'phone', 'small', 'now'];

async function look() {
  const backend = await startBackend({ webRoot: webRoot(), now: values.now });
  const browser = await openBrowser();
  const phones = new Map<string, AppPage>();
  const shownCalls = new Set<CallRecord>();
  let params: string | undefined;
  let isTyping = false;

  /** Each person has a phone of their own. The calls of signing in and of home are not worth showing. */
  async function phoneOf(person: string) {
    const known = phones.get(person);
    if (known) return known;
    const before = backend.calls().length;
    const app = await openApp(browser, backend, {
      signedInAs: (person || undefined) as Role | undefined,
      position: positionOf(values.position),
      phone: values.phone === 'ios' ? 'ios' : 'android',
      isSmall: values.small,
    });
    app.page.setDefaultTimeout(10_000);
    await new Traffic(app.page).quiet();
    for (const call of backend.calls().slice(before)) shownCalls.add(call);
    phones.set(person, app);
    return app;
  }

  const steps: Record<string, (app: AppPage, value: string) => unknown> = {
    params: (_, value) => {
      params = value;
    },
    route: async (app, value) => {
      if (!Object.hasOwn(routeTable, value)) throw new Error(`There is no route ${value}`);
      await app.open(value, params ?? exampleParams(value));
      params = undefined;
    },
    tap: (app, value) => app.tap(value),
    type: (app, value) => app.type(...halves(value)),
    see: (app, value) => app.see(value),
    wait: (app, value) => app.page.waitForTimeout(Number(value)),
    scan: (app, value) => app.showToCamera(value),
    photo: (app, value) => app.givePhotos(value),
    back: (app) => app.goBack(),
    keyboard: async ({ page }) => {
      const keyboard = values.small ? SMALL_KEYBOARD : KEYBOARD;
      const { width, height } = page.viewportSize()!;
      isTyping = !isTyping;
      await page.setViewportSize({ width, height: height + (isTyping ? -keyboard : keyboard) });
    },
    fail: (_, value) => {
      const [call, kind] = halves(value);
      if (kind === 'mend') backend.mend(call);
      else backend.fail(call, (Number(kind) || kind) as Failure);
    },
    calls: () => {
      for (const call of backend.calls()) {
        if (shownCalls.has(call)) continue;
        shownCalls.add(call);
        console.log([call.name, JSON.stringify(call.variables), ...call.fileNames].join('  '));
      }
    },
    out: async (app, value) => {
      await app.page.waitForTimeout(700);
      await app.page.screenshot({ path: value });
      console.log(value);
    },
  };

  let app: AppPage | undefined;
  try {
    for (const token of tokens) {
      if (token.kind !== 'option' || isStart.includes(token.name)) continue;
      const { name, value = '' } = token;
      if (name === 'as') app = await phoneOf(value);
      else await steps[name]?.((app ??= await phoneOf('')), value);
    }
  } finally {
    for (const { errors } of phones.values())
      errors.forEach((error) => console.error('The page threw:', error));
    await browser.close();
    await backend.close();
  }
}

if (values.help) console.log(HELP);
else {
  look().catch((error: unknown) => {
    console.error(error);
    process.exitCode = 1;
  });
}
