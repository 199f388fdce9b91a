import type { Browser } from 'playwright-core';

import { deviceName } from '@/platform/device.web';

import type { Backend } from '../../backend/startBackend';
import type { Role } from '../../backend/world/employees';
import type { Position } from '../../backend/world/stores';
import { smallestPhone } from '../../scripts/sweep/phone/phones';
import { AppPage } from './AppPage';
import { filmedCanvas } from './camera';
import { enlargeText } from './enlargeText';

export interface AppSettings {
  /** Start with this employee signed in, on home; else on the sign-in screen. */
  signedInAs?: Role;
  /** False leaves the employee without a store, as on the first day; else it is the one to work in. */
  inStore?: boolean;
  /** Where the phone is: in the pharmacist's store, unless told otherwise. Null refuses the permission. */
  position?: Position | null;
  /** False refuses the camera. */
  camera?: boolean;
  phone?: 'android' | 'ios';
  /** It is a scanner handset, which types what it reads. */
  isHandset?: boolean;
  /** The smallest phone in use, whose owner has enlarged its texts. */
  isSmall?: boolean;
  /** What time it is on the phone when the app opens. */
  now?: string;
  /** The app asks its questions of the first start, which lie above home. */
  asksFirst?: boolean;
}

/** What the phone would know had those questions been answered. */
function answerFirstQuestions() {
  if (window !== window.top || localStorage.getItem('root')) return;
  localStorage.setItem('root', JSON.stringify({ permissionOverlay: { isEnableOverlay: false } }));
}

/** Opens the built app as on a phone that never ran it before. */
export async function openApp(browser: Browser, backend: Backend, settings: AppSettings = {}) {
  const {
    signedInAs,
    inStore = true,
    position = backend.world.stores[0],
    camera = true,
    phone = 'android',
    isHandset = false,
    isSmall = false,
    now,
  } = settings;
  const { width, height, fontScale } = isSmall ? smallestPhone : { width: 412, height: 915, fontScale: 1 };
  const context = await browser.newContext({
    viewport: { width, height },
    isMobile: true,
    hasTouch: true,
    locale: 'vi-VN',
    timezoneId: 'Asia/Ho_Chi_Minh',
    geolocation: position ?? backend.world.stores[0],
  });
  // A busy machine is slow, not wrong.
  context.setDefaultTimeout(90_000);
  const granted = ['clipboard-read', 'clipboard-write', ...(camera ? ['camera'] : [])];
  await context.grantPermissions([...granted, 'geolocation']);

  await context.addInitScript(filmedCanvas);
  if (fontScale > 1) await enlargeText(context, fontScale);
  if (now) await context.clock.install({ time: now });

  const app = new AppPage(await context.newPage());
  if (!settings.asksFirst) await app.page.addInitScript(answerFirstQuestions);
  const handsets = '**/appDataCheck.json';
  if (isHandset)
    await context.route(handsets, (route) => route.fulfill({ json: { device_scans_name: [deviceName] } }));
  const isKnown = isHandset && app.page.waitForResponse(handsets);
  await app.page.goto(`${backend.url}/?phone=${phone}`);
  if (signedInAs) {
    const { people, stores, depot } = backend.world;
    if (!people[signedInAs]) {
      throw new Error(`Nobody is a ${signedInAs}. There are: ${Object.keys(people).join(', ')}`);
    }
    const { employee_id, stores: own } = people[signedInAs];
    await app.signIn(employee_id);
    await isKnown;
    if (inStore) await app.workIn(own[0] ?? (signedInAs === 'warehouse' ? depot : stores[0]!));
  }
  // Signing in needs a position; only then can it be refused.
  if (position === null) {
    await context.clearPermissions();
    await context.grantPermissions(granted);
  }
  return app;
}
