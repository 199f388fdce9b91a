import type { AxeResults, NodeResult, RunOptions } from 'axe-core';
import { readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';

/** The chain's own colours, of words or of what they stand on: paler than they should be, and here to stay. */
const givenColors = [
  '#919191',
  '#969aa7',
  '#888888',
  '#94959a',
  '#d8d8d8',
  '#ff0000',
  '#f13434',
  '#f13642',
  '#d93025',
  '#f99930',
  '#03c13f',
  '#19ac00',
  '#1890ff',
];

const options: RunOptions = {
  resultTypes: ['violations'],
  rules: {
    // Screens of an app have no landmarks.
    region: { enabled: false },
    // A field is called by its title and its value, a day by its whole date: more than is written on it.
    'label-content-name-mismatch': { enabled: false },
  },
};

const axe = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');

/** Runs in the page. What can't be reached may lie over the rest all the same, as the closed drawer does. */
const look = `(async () => {
  const hiding = document.head.appendChild(document.createElement('style'));
  hiding.textContent = '[inert] { visibility: hidden !important }';
  try {
    return await axe.run(document, ${JSON.stringify(options)});
  } finally {
    hiding.remove();
  }
})()`;

function describe({ html, any }: NodeResult) {
  const { fgColor, bgColor } = (any[0]?.data ?? {}) as { fgColor?: string; bgColor?: string };
  if (!fgColor || !bgColor) return html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 120);
  return givenColors.some((color) => color === fgColor || color === bgColor)
    ? ''
    : `${fgColor} on ${bgColor}`;
}

/** What keeps those out who don't see well, or who work with a keyboard. */
export async function findBarriers(page: Page) {
  await page.evaluate(axe);
  const { violations } = (await page.evaluate(look)) as AxeResults;
  const barriers = violations.flatMap(({ help, nodes }) =>
    nodes
      .map(describe)
      .filter(Boolean)
      .map((what) => `is a barrier: ${help}, ${what}`),
  );
  return [...new Set(barriers)];
}
