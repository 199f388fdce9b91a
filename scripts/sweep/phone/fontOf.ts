import { readFileSync } from 'node:fs';
import { parse, type Font } from 'opentype.js';

import { fontFiles } from '@/config/theme/fontFiles';
import { Fonts } from '@/config/theme/Fonts';

const fonts = new Map<string, Font>();

/** A face of the app's typeface, as its file has it; nothing for glyphs, which have fonts of their own. */
export function fontOf(face: string = Fonts.regular) {
  // To tests, a font is the name of its file.
  const file = fontFiles[face as keyof typeof fontFiles] as unknown as string | undefined;
  if (file && !fonts.has(face)) fonts.set(face, parse(Uint8Array.from(readFileSync(file)).buffer));
  return fonts.get(face);
}
