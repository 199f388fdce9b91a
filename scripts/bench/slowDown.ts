import type { Page } from 'playwright-core';

/** Makes a page as slow as a weak phone is; with `isFar`, its net too. */
export async function slowDown(page: Page, { isFar = false } = {}) {
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setCPUThrottlingRate', { rate: 6 });
  if (!isFar) return;
  const bytesPerSecond = 1_500_000 / 8;
  await phone.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 300,
    downloadThroughput: bytesPerSecond,
    uploadThroughput: bytesPerSecond,
  });
}
