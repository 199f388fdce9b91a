import { StyleSheet, type TextProps, type TextStyle } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';

import { fontOf } from './fontOf';

/** What stays together in a line, and the blank behind it. */
interface Word {
  text: string;
  width: number;
  blank: number;
}

export interface Writing {
  text: string;
  /** The words of each line that the text itself ends. */
  lines: Word[][];
  lineHeight: number;
}

type Run = [text: string, style: TextStyle];

function runsOf({ children, props }: ReactTestRendererJSON, outer?: TextStyle): Run[] {
  const style = { ...outer, ...StyleSheet.flatten(props.style as TextStyle) };
  return (children ?? []).flatMap((child) =>
    typeof child === 'string' ? [[child, style] satisfies Run] : runsOf(child, style),
  );
}

/** A glyph is as wide as it is high. */
function widthOf(text: string, { fontFamily, fontSize = 14, letterSpacing = 0 }: TextStyle) {
  const font = fontOf(fontFamily);
  const letterWidth = (letter: string) =>
    font ? (font.charToGlyph(letter).advanceWidth ?? 0) / font.unitsPerEm : 1;
  return [...text].reduce((width, letter) => width + letterWidth(letter) * fontSize + letterSpacing, 0);
}

function heightOf({ fontFamily, fontSize = 14, lineHeight }: TextStyle) {
  const { ascender = 1, descender = 0, unitsPerEm = 1 } = fontOf(fontFamily) ?? {};
  return lineHeight ?? ((ascender - descender) / unitsPerEm) * fontSize;
}

/** A line may also end behind a dash or slash, before a letter. */
const ends = /(?<=\s)|(?<=[-/])(?=\p{L})/u;

/** The words of a text whose letters are as large as the phone's owner likes them. */
export function measureText(view: ReactTestRendererJSON, fontScale: number): Writing {
  const { allowFontScaling = true, maxFontSizeMultiplier } = view.props as TextProps;
  const scale = allowFontScaling ? Math.min(fontScale, maxFontSizeMultiplier || Infinity) : 1;
  const runs = runsOf(view);
  const lines: Word[][] = [[]];
  let lineHeight = 0;
  let isWithinWord = false;
  for (const [text, style] of runs) {
    lineHeight = Math.max(lineHeight, scale * heightOf(style));
    for (const part of (style.textTransform === 'uppercase' ? text.toUpperCase() : text).split(ends)) {
      const line = lines.at(-1)!;
      if (!isWithinWord) line.push({ text: '', width: 0, blank: 0 });
      const word = line.at(-1)!;
      word.text += part.trimEnd();
      word.width += scale * widthOf(part.trimEnd(), style);
      word.blank = /\s/.test(part) ? scale * widthOf(' ', style) : 0;
      if (part.endsWith('\n')) lines.push([]);
      isWithinWord = false;
    }
    isWithinWord = /\S$/.test(text);
  }
  return { text: runs.map(([text]) => text).join(''), lines, lineHeight };
}

/** How a text fills a room of this width. */
export function wrap({ lines }: Writing, room: number) {
  let rows = 0;
  let widest = 0;
  for (const words of lines) {
    let filled = 0;
    rows++;
    for (const { width, blank } of words) {
      if (filled > 0 && filled + width > room + 0.01) {
        rows++;
        filled = 0;
      }
      widest = Math.max(widest, filled + width);
      filled += width + blank;
    }
  }
  return { rows, widest };
}
