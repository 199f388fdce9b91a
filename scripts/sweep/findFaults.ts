import type { SweptApp } from './SweptApp';

const PATIENCE = 8000;
const glyphs = /[\p{Private_Use}\s]/gu;
const claimsSuccess = /(?<!(không|chưa) )thành công/i;
/** What a missing value or an unrounded figure looks like. Positions have five decimals. */
const rawValue = /\b(null|undefined|NaN|Invalid Date)\b|\[object \w+\]|\d[.,]\d{6,}/;
const isSessionDialog = (text: string) => /Phiên làm việc hết hạn|Bạn không có quyền thực hiện/.test(text);

/** Texts that stand in no `Text`: a browser writes them, a phone refuses to draw the screen. */
function findStrayTexts() {
  const strays: string[] = [];
  const texts = document.createTreeWalker(document.getElementById('root')!, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const { parentElement, textContent } = texts.currentNode;
    if (!parentElement?.closest('[dir], style, textarea')) strays.push(textContent ?? '');
  }
  return strays;
}

/** Texts that run out of the screen to where no finger can follow them. */
function findCutTexts() {
  const cut: string[] = [];
  const words = /[\p{L}\p{N}]/u;
  for (const text of document.querySelectorAll('[dir]')) {
    const { left, right, top, bottom } = text.getBoundingClientRect();
    const isInSight = left < window.innerWidth && top < window.innerHeight && bottom > 0;
    if (!words.test(text.textContent ?? '') || !isInSight || right <= window.innerWidth + 1) continue;
    let frame: Element | null = text;
    while (frame && !/auto|scroll/.test(getComputedStyle(frame).overflowX)) frame = frame.parentElement;
    if (!frame || frame.scrollWidth <= frame.clientWidth) cut.push(text.textContent ?? '');
  }
  return cut;
}

/** A browser loads no picture that is far from the screen, so its ring turns there for ever. */
const countInSight = (elements: Element[]) =>
  elements.filter((element) => {
    const { top, bottom, left, right } = element.getBoundingClientRect();
    return bottom > 0 && top < window.innerHeight && right > 0 && left < window.innerWidth;
  }).length;

/** What no screen may do, as it looks now. `before` was written on it before a call that failed. */
async function faultsNow({ app, traffic, isRefusing }: SweptApp, before: string) {
  const { page } = app;
  const textsOf = (selector: string) => page.locator(`${selector}:visible`).allInnerTexts();
  const dialogs = await textsOf('[role=alertdialog]');
  const [title = ''] = await textsOf('[role=heading]');
  const text = await page.innerText('body');
  const isBlank = !text.replace(title, '').replace(glyphs, '');
  // A camera's picture says enough, so does a web page, and a field that waits for what is typed.
  const showsMore = await page.locator('video:visible, iframe:visible, input:focus').count();
  const spinners = await page.locator('[role=progressbar]:visible').evaluateAll(countInSight);
  const overlays = await page.getByLabel('Đang xử lý').locator('visible=true').count();
  const isDenied = traffic.statuses.includes(401) || (await page.evaluate('sawSessionDialog'));
  const lines = text.split('\n');
  const claims = lines.filter((line) => claimsSuccess.test(line) && !before.includes(line));

  return [
    ...app.errors.map((error) => `threw "${error.message}"`),
    ...(await page.evaluate(findStrayTexts)).map((stray) => `writes "${stray}" outside of a Text`),
    ...(await page.evaluate(findCutTexts)).map((cut) => `cuts "${cut}" off at its edge`),
    ...lines.filter((line) => rawValue.test(line)).map((line) => `writes "${line}"`),
    isBlank && showsMore === 0 && 'stays blank',
    overlays > 0 && dialogs.length === 0 && 'leaves the loading overlay up',
    spinners > overlays && 'keeps loading, though every call has ended',
    isDenied && !(dialogs.length === 1 && dialogs.every(isSessionDialog)) && 'hides the session dialog',
    ...(isRefusing && traffic.writes > 0 ? claims : []).map((claim) => `says "${claim}" of what has failed`),
  ].filter((fault) => typeof fault === 'string');
}

/** What is still wrong a while after the last call has ended. */
export async function findFaults(swept: SweptApp, before = '') {
  if (!(await swept.traffic.quiet())) return ['never stops calling the services'];
  const start = Date.now();
  for (;;) {
    // A busy machine may take all that time for one look, during which a dialog comes up: one more has to follow.
    const isLast = Date.now() - start >= PATIENCE;
    const faults = await faultsNow(swept, before);
    if (isLast || faults.length === 0) return faults;
    // A screen that came up only now begins to ask only now.
    await swept.traffic.quiet();
  }
}
