import type { Failure } from '../backend/server/createFailures';
import { findChromium } from '../scripts/findChromium';
import { findBarriers } from '../scripts/sweep/findBarriers';
import { findCrowding } from '../scripts/sweep/findCrowding';
import { findFaults } from '../scripts/sweep/findFaults';
import { SweptApp } from '../scripts/sweep/SweptApp';
import { sweepScreens } from '../scripts/sweep/sweepScreens';
import type { AppPage } from './harness/AppPage';
import { openBrowser } from './harness/openBrowser';

const testInBrowser = findChromium() ? test : test.skip;

testInBrowser(
  'every screen survives a failure; `npm run sweep` tries them all',
  async () => {
    const { findings } = await sweepScreens({
      kinds: [401, 'errors', 'offline', 'awkward 1'],
      isQuick: true,
    });
    expect(findings).toEqual([]);
  },
  600_000,
);

const setOverlay = (app: AppPage, props: string) =>
  app.dispatch(`{ type: 'App/APP_SET_PROPS', payload: ${props} }`);

const badScreens: [Failure, (app: AppPage) => Promise<unknown>, string][] = [
  [500, ({ page }) => page.evaluate('void Promise.reject(new Error("Lỗi"))'), 'threw "Lỗi"'],
  [500, (app) => app.open('PlaceholderScreen'), 'stays blank'],
  [500, (app) => setOverlay(app, '{ showLoading: true }'), 'leaves the loading overlay up'],
  [
    401,
    async (app) => {
      await setOverlay(app, "{ key: 'state' }");
      await setOverlay(app, "{ showLoading: true, error: { message: 'Lỗi kết nối' } }");
    },
    'hides the session dialog',
  ],
  [
    500,
    async (app) => {
      await app.page.evaluate('void fetch("/graphql", { method: "POST", body: "{}" })');
      await setOverlay(app, "{ toast: { message: 'Lưu thành công' } }");
    },
    'says "Lưu thành công" of what has failed',
  ],
];

const CROWDED = `<div style="position: fixed; top: 100px; z-index: 9; font-size: 16px; background: white">
  <div style="width: 50px; overflow: hidden"><p dir="auto" style="white-space: nowrap">Doanh thu hôm nay</p></div>
  <p dir="auto" style="width: 50px; overflow-wrap: anywhere">Tháng 12/2026</p>
  <p dir="auto">62,500,000</p>
  <p dir="auto" style="position: relative; top: -36px">tờ</p>
</div>`;

testInBrowser(
  'the sweep sees what a bad screen does',
  async () => {
    const browser = await openBrowser();
    const swept = await SweptApp.open(browser);
    try {
      for (const [failure, misbehave, fault] of badScreens) {
        await swept.openRoute('DocumentEmployeeScreen', failure);
        expect(await findFaults(swept)).toEqual([]);
        await misbehave(swept.app);
        expect(await findFaults(swept)).toEqual([fault]);
      }

      const { page } = swept.app;
      // Home, below, asks for the list of handsets again after a start without a network.
      await swept.openRoute('EDIT_MAINTAIN_NEW_SCREEN', 401);
      await page.evaluate('fetch("/employee_app/appDataCheck.json").then(() => undefined)');
      expect(await findFaults(swept)).toEqual([]);

      await swept.openRoute('DocumentEmployeeScreen');
      expect(await findFaults(swept)).toEqual([]);
      expect(await findBarriers(page)).toEqual([]);
      await page.locator('[role=heading]:visible').evaluate((title: HTMLElement) => {
        title.style.color = '#777777';
        title.style.backgroundColor = '#666666';
        title.append(document.createElement('img'));
      });
      expect(await findBarriers(page)).toEqual([
        expect.stringMatching(/contrast.*, #777777 on #666666$/),
        expect.stringMatching(/alternative text, <img>$/),
      ]);

      await swept.openRoute('DocumentEmployeeScreen');
      await swept.traffic.quiet();
      expect(await findCrowding(page)).toEqual([]);
      await page.evaluate((crowded) => document.body.insertAdjacentHTML('beforeend', crowded), CROWDED);
      expect(await findCrowding(page)).toEqual([
        'cuts off "Doanh thu hôm nay"',
        'breaks "12/2026" of "Tháng 12/2026" in two',
        'writes "62,500,000" over "tờ"',
      ]);
    } finally {
      await swept.close();
      await browser.close();
    }
  },
  180_000,
);
