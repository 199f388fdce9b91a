import type { ViewStyle } from 'react-native';
import {
  Align,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  Overflow,
  PositionType,
  Wrap,
  type Node,
} from 'yoga-layout/load';

type Numbers = Partial<Record<string, unknown>>;

const words: Partial<Record<string, Numbers>> = {
  alignContent: Align,
  alignItems: Align,
  alignSelf: Align,
  display: Display,
  flexDirection: FlexDirection,
  flexWrap: Wrap,
  justifyContent: Justify,
  overflow: Overflow,
  position: PositionType,
};
const gaps: Numbers = { gap: Gutter.All, rowGap: Gutter.Row, columnGap: Gutter.Column };
const sides = /^(?:(margin|padding|border)(\w*?)(?:Width)?|(top|bottom|left|right|start|end|inset))$/;

const capital = (name: string) => name.replace(/(?:^|-)(\w)/g, (_, letter: string) => letter.toUpperCase());

/** Yoga's function for a property of a style, and what it wants to know before the value. */
function setterOf(name: string): [setter: string, ...first: unknown[]] {
  if (name === 'position') return ['setPositionType'];
  if (name in gaps) return ['setGap', gaps[name]];
  const [, around, edge, side] = sides.exec(name) ?? [];
  if (around) return [`set${capital(around)}`, (Edge as Numbers)[edge || 'All']];
  if (side) return ['setPosition', (Edge as Numbers)[side === 'inset' ? 'All' : capital(side)]];
  return [`set${capital(name)}`];
}

/** Tells Yoga all that a style says of places and sizes. */
export function applyStyle(node: Node, style: ViewStyle) {
  const setters = node as unknown as Partial<Record<string, (...values: unknown[]) => void>>;
  for (const [name, said] of Object.entries(style) as [string, unknown][]) {
    const value = words[name] && typeof said === 'string' ? words[name][capital(said)] : said;
    const [setter, ...first] = setterOf(name);
    if ((typeof value === 'number' || typeof value === 'string') && !first.includes(undefined))
      setters[setter]?.(...first, value);
  }
}
