/**
 * Shows the built app's screens as pictures. Steps are taken in the order in which they are written:
 *
 *   npx tsx scripts/look.ts --as pharmacist --fail StoreListQuery=500 --route StoreList --out failed.png \
 *     --fail StoreListQuery=mend --tap 'Thử lại' --out list.png
 */
import { parseArgs } from 'node:util';

import type { Failure } from '../backend/server/createFailures';
import { startBackend } from '../backend/startBackend';
import type { Role } from '../backend/world/employees';
import { openApp } from '../e2e/harness/openApp';
import { openBrowser } from '../e2e/harness/openBrowser';
import { buildWeb, webRoot } from './buildWeb';
import { exampleParams } from './exampleParams';

const HELP = `Where to start:
  --as ROLE            pharmacist, storeManager, areaManager, warehouse, outsider; none: the sign-in screen
  --position LAT,LONG  where the phone is, in place of the pharmacist's store; "none" refuses the permission
  --phone ios          an iPhone in place of an Android phone
  --now TIME           what time the services think it is, such as 2026-03-04T08:00:00+07:00
  --built              use the last build as it is
Steps:
  --route NAME         open a route, with the parameters of its feature's examples.ts or of a --params before it
  --params '{ id: 1 }' parameters in JavaScript
  --tap TEXT           touch what carries this text, label or placeholder
  --type FIELD=TEXT    fill a field, found by its label or placeholder
  --see TEXT           wait for a text
  --wait MS            wait (screens get 700 ms before a picture anyway)
  --fail CALL=KIND     make calls fail: 401, 403, 500, html, errors, empty, offline, lost, slow; CALL=mend ends it
  --back               the phone's back button
  --out FILE           take a picture`;

const step = { type: 'string', multiple: true } as const;
const { values, tokens } = parseArgs({
  tokens: true,
  options: {
    help: { type: 'boolean' },
    as: { type: 'string' },
    position: { type: 'string' },
    phone: { type: 'string' },
    now: { type: 'string' },
    built: { type: 'boolean' },
    params: step,
    route: step,
    tap: step,
    type: step,
    see: step,
    wait: step,
    fail: step,
    back: { type: 'boolean', multiple: true },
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

async function look() {
  if (!values.built) buildWeb();
  const backend = await startBackend({ webRoot, now: values.now });
  const browser = await openBrowser();
  try {
    const app = await openApp(browser, backend, {
      signedInAs: values.as as Role | undefined,
      position: positionOf(values.position),
      phone: values.phone === 'ios' ? 'ios' : 'android',
    });
    app.page.setDefaultTimeout(10_000);
    let params: string | undefined;

    const steps: Record<string, (value: string) => unknown> = {
      params: (value) => (params = value),
      route: (value) => app.open(value, params ?? exampleParams(value)),
      tap: (value) => app.tap(value),
      type: (value) => app.type(...halves(value)),
      see: (value) => app.see(value),
      wait: (value) => app.page.waitForTimeout(Number(value)),
      fail: (value) => {
        const [call, kind] = halves(value);
        if (kind === 'mend') backend.mend(call);
        else backend.fail(call, (Number(kind) || kind) as Failure);
      },
      back: () => app.goBack(),
      out: async (value) => {
        await app.page.waitForTimeout(700);
        await app.page.screenshot({ path: value });
        console.log(value);
      },
    };
    for (const token of tokens) {
      if (token.kind === 'option') await steps[token.name]?.(token.value ?? '');
    }
    for (const error of app.errors) console.error('The page threw:', error);
  } finally {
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
