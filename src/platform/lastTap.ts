interface Tap {
  at: number;
  /** In points. What the phone or a library draws doesn't tell. */
  place?: { x: number; y: number };
  /** What it pressed. */
  on?: string;
}

let last: Tap = { at: -Infinity };

/** The last tap that did something. */
export const lastTap = () => last;

export function noteTap(tap: Tap = { at: performance.now() }) {
  last = tap;
}
