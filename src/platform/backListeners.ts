/** What lies above hears of the way back first, whoever came last. */
const LEVELS = ['app', 'screen', 'layer', 'overlay', 'dialog', 'alert'] as const;
export type BackLevel = (typeof LEVELS)[number];

/** Returns true when it has consumed the press. */
export type BackListener = () => boolean;

/** The topmost first. */
let heard: readonly { listener: BackListener; height: number }[] = [];

export const hasBackListeners = () => heard.length > 0;

export const pressBack = () => heard.some(({ listener }) => listener());

export function addBackListener(listener: BackListener, level: BackLevel) {
  const entry = { listener, height: LEVELS.indexOf(level) };
  const above = heard.filter(({ height }) => height > entry.height);
  heard = [...above, entry, ...heard.slice(above.length)];
  return () => {
    heard = heard.filter((other) => other !== entry);
  };
}
