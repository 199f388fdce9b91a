/** The phones that screens have to fit: their windows in points, and how far their owners enlarge all texts. */
export const phones = [
  { width: 360, height: 640, fontScale: 1 },
  { width: 360, height: 640, fontScale: 1.3 },
  { width: 320, height: 568, fontScale: 1 },
  { width: 320, height: 568, fontScale: 1.3 },
];

export type Phone = (typeof phones)[number];

export const smallestPhone = phones.at(-1)!;

/** What the system's bars take of each window. */
export const systemBars = { top: 24, bottom: 48, left: 0, right: 0 };
