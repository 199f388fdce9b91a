import type { AppPage } from '../../e2e/harness/AppPage';

const FRAME = 1000 / 60;
/** Pixels: about a hundred rows a fling. */
const FLING = 10_000;

/** Runs in the page until `stop` is called: how long each frame was on the screen. */
const watchFrames = `(() => {
  const frames = [];
  let last = performance.now();
  let isOn = true;
  requestAnimationFrame(function next(now) {
    frames.push(now - last);
    last = now;
    if (isOn) requestAnimationFrame(next);
  });
  globalThis.stop = () => { isOn = false; return frames.slice(1); };
})()`;

/** Flings through the chain's stores, more than a thousand rows, and counts the frames that came too late. */
export async function measureList(app: AppPage) {
  const { page } = app;
  await app.open('StoreList', `{ type: 'bench', onSelected() {} }`);
  await page.getByTestId('paged-list').getByText(/^HCM/).first().waitFor();
  await page.waitForTimeout(1000);

  const phone = await page.context().newCDPSession(page);
  const { width, height } = page.viewportSize()!;
  await page.evaluate(watchFrames);
  for (let fling = 0; fling < 5; fling++) {
    await phone.send('Input.synthesizeScrollGesture', {
      x: width / 2,
      y: height * 0.8,
      yDistance: -FLING,
      speed: 4000,
      gestureSourceType: 'mouse',
    });
  }
  const frames = (await page.evaluate('stop()')) as number[];

  const shown = frames.reduce((sum, time) => sum + Math.max(1, Math.round(time / FRAME)), 0);
  return { list_dropped_frames_percent: (100 * (shown - frames.length)) / shown };
}
