import type { BrowserContext } from 'playwright-core';

/** Runs in the page: whatever size it gives a text from now on is larger. Glyphs stay, as on a phone. */
const enlargedStyles = (scale: number) => `{
  const { insertRule } = CSSStyleSheet.prototype;
  CSSStyleSheet.prototype.insertRule = function (rule, index) {
    const larger = rule.replace(
      /((?:font-size|line-height|font):[^;}]*?)([\\d.]+)px/g,
      (_, before, size) => before + size * ${scale} + 'px',
    );
    return insertRule.call(this, larger, index);
  };

  const written = new WeakMap();
  const sizesOf = ({ style }) => style.fontSize + ' ' + style.lineHeight;
  const enlarge = (element) => {
    if (!element.style || sizesOf(element) === ' ' || sizesOf(element) === written.get(element)) return;
    if (element.style.fontFamily.includes('material')) return;
    for (const key of ['fontSize', 'lineHeight']) {
      const size = element.style[key];
      if (size.endsWith('px')) element.style[key] = parseFloat(size) * ${scale} + 'px';
    }
    written.set(element, sizesOf(element));
  };
  new MutationObserver((changes) => {
    for (const { target, addedNodes } of changes) {
      enlarge(target);
      for (const node of addedNodes) {
        enlarge(node);
        node.querySelectorAll?.('[style]').forEach(enlarge);
      }
    }
  }).observe(document, { subtree: true, childList: true, attributeFilter: ['style'] });
}`;

/** Browsers have no system text size: every text is enlarged in place, and the app hears of it as on a phone. */
export async function enlargeText(context: BrowserContext, scale: number) {
  await context.addInitScript(enlargedStyles(scale));
  await context.route(/\/index-\w+\.js$/, async (route) => {
    const code = await (await route.fetch()).text();
    await route.fulfill({
      body: code.replaceAll('fontScale:1,', `fontScale:${scale},`),
      contentType: 'text/javascript',
    });
  });
}
