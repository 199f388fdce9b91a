import type { Page } from 'playwright-core';

/** Runs in the page. What scrolls, or lies on a map, can be brought into sight; what ends in "…" was meant to. */
const look = `(() => {
  const faults = new Set();
  const styleOf = (element) => getComputedStyle(element);
  const isGlyph = (text) => /^[\\p{Private_Use}\\s]*$/u.test(text);
  const isShortened = (element) => styleOf(element).textOverflow === 'ellipsis' || styleOf(element).webkitLineClamp !== 'none';
  const canBeSeen = (element, { left, top, width, height }) =>
    [2, width / 2, width - 2].some((x) => document.elementsFromPoint(left + x, top + height / 2).includes(element));

  const texts = [...document.querySelectorAll('[dir]:not([dir] [dir])')]
    .filter((element) => !isGlyph(element.textContent) && !element.closest('[inert], input, textarea, .maplibregl-map'))
    .map((element) => {
      const range = document.createRange();
      range.selectNodeContents(element);
      return { element, range, text: element.textContent.trim(), place: range.getBoundingClientRect() };
    })
    .filter(({ element, place }) => canBeSeen(element, place));

  for (const { element, text, place } of texts) {
    if (isShortened(element)) continue;
    for (let frame = element.parentElement; frame; frame = frame.parentElement) {
      const { overflowX, overflowY } = styleOf(frame);
      if (/auto|scroll/.test(overflowX + overflowY)) break;
      const { left, right, top, bottom } = frame.getBoundingClientRect();
      const isCut = place.left < left - 2 || place.right > right + 2 || place.top < top - 5 || place.bottom > bottom + 5;
      if (overflowX === 'hidden' && isCut) faults.add('cuts off "' + text + '"');
    }
  }

  // Longer texts move along while they are typed; a figure without its first digits is another one.
  for (const input of document.querySelectorAll('input'))
    if (/^[\\d.,]+$/.test(input.value) && input.scrollWidth > input.clientWidth + 2) faults.add('cuts off "' + input.value + '"');

  // A figure or a word that goes on in the next line. Only an address or a number of many parts may.
  for (const { element, range, text } of texts) {
    const words = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
    while (words.nextNode()) {
      const { data } = words.currentNode;
      for (const run of data.matchAll(/\\S+/g)) {
        if (run[0].length >= 18) continue;
        for (const { 0: word, index } of run[0].matchAll(/\\d+(?:[.,/-]\\d+)+|[\\p{L}\\p{N}:]+/gu)) {
          range.setStart(words.currentNode, run.index + index);
          range.setEnd(words.currentNode, run.index + index + word.length);
          const [first, ...others] = range.getClientRects();
          if (others.some(({ top }) => top >= first.bottom - 4))
            faults.add('breaks "' + word + '" of "' + text + '" in two');
        }
      }
    }
  }

  const isOpaque = (element) => {
    const [, , , alpha = 1] = styleOf(element).backgroundColor.match(/[\\d.]+/g) ?? [0, 0, 0, 0];
    return Number(alpha) > 0.9 || element.tagName === 'IMG';
  };
  texts.forEach(({ element, text, place }, index) => {
    for (const other of texts.slice(index + 1)) {
      const left = Math.max(place.left, other.place.left);
      const top = Math.max(place.top, other.place.top);
      const width = Math.min(place.right, other.place.right) - left;
      const height = Math.min(place.bottom, other.place.bottom) - top;
      if (width < 3 || height < 6) continue;
      const pile = document.elementsFromPoint(left + width / 2, top + height / 2);
      const [upper, lower] = [pile.indexOf(element), pile.indexOf(other.element)].sort((one, two) => one - two);
      if (upper >= 0 && !pile.slice(upper, lower).some(isOpaque)) faults.add('writes "' + text + '" over "' + other.text + '"');
    }
  });
  return [...faults];
})()`;

/** What has no room on a small screen: cut off, broken in two, or drawn over something else. */
export const findCrowding = (page: Page) => page.evaluate<string[]>(look);
