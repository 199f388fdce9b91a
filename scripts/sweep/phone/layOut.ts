import { StyleSheet, type ScrollViewProps, type TextInputProps, type ViewStyle } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { Direction, Edge, Errata, loadYoga, MeasureMode, type Node } from 'yoga-layout/load';

import { applyStyle } from './applyStyle';
import { measureText, wrap, type Writing } from './measureText';
import type { Phone } from './phones';

type View = ReactTestRendererJSON;

interface Drawn {
  view: View;
  style: ViewStyle;
  /** What a text or a field says. */
  writing?: Writing;
}

interface Planned extends Drawn {
  node: Node;
  parts: Planned[];
}

/** A view in its place, in points of the window. */
export interface Box extends Drawn {
  parent?: Box;
  parts: Box[];
  left: number;
  top: number;
  right: number;
  bottom: number;
  /** What its edges leave for a text. */
  room: { width: number; height: number };
}

const flat = (style: unknown) => StyleSheet.flatten(style as ViewStyle) ?? {};

export const isScroller = ({ type }: View) => type === 'RCTScrollView';
export const isField = ({ type }: View) => type === 'TextInput';
export const mostRows = (view: View) =>
  isField(view) && !view.props.multiline ? 1 : ((view.props.numberOfLines as number | undefined) ?? Infinity);

/** With what React Native says of some views by itself. */
function styleOf({ type, props }: View): ViewStyle {
  const style = flat(props.style);
  if (type === 'RCTScrollView') {
    const flexDirection = props.horizontal ? 'row' : 'column';
    return { flexGrow: 1, flexShrink: 1, flexDirection, overflow: 'scroll', ...style };
  }
  if (type === 'ActivityIndicator') {
    const size = props.size === 'large' ? 36 : 20;
    return { minWidth: size, minHeight: size, ...style };
  }
  return style;
}

/** A fault of rows shows with several: a list repeats its last one. */
function withMoreRows(views: View[]) {
  const last = views.findLast(({ props }) => props.onFocusCapture);
  return last ? [...views, last, last] : views;
}

function partsOf(view: View): View[] {
  if (/^RNSVG/.test(view.type)) return [];
  const parts = (view.children ?? []).filter((child) => typeof child !== 'string');
  if (!isScroller(view)) return parts;
  // Behind what is pulled down comes the view around all rows.
  const { horizontal, contentContainerStyle } = view.props as ScrollViewProps;
  const style = [{ flexDirection: horizontal ? 'row' : 'column' }, contentContainerStyle];
  return parts
    .slice(-1)
    .map((content) => ({ ...content, props: { style }, children: withMoreRows(partsOf(content)) }));
}

/** A text, or a field with what stands in it. A day that is chosen takes more room than the question for it. */
function textIn(view: View): View | undefined {
  if (isField(view)) {
    const { value, defaultValue, placeholder } = view.props as TextInputProps;
    return { ...view, children: [value || defaultValue || placeholder || ' '] };
  }
  if (view.type !== 'Text') return undefined;
  return view.children?.[0] === 'Chọn ngày' ? { ...view, children: ['28/12/2026'] } : view;
}

const yoga = loadYoga();

/** Lays a screen out as phones do, with Yoga. Gives all that is drawn, each view before its parts. */
export async function layOut(screen: View[], { width, height, fontScale }: Phone): Promise<Box[]> {
  const { Config, Node } = await yoga;
  const config = Config.create();
  config.setPointScaleFactor(3);
  // As React Native does in `YogaLayoutableShadowNode.cpp`.
  config.setErrata(Errata.All);

  function plan(view: View): Planned {
    const node = Node.create(config);
    const style = styleOf(view);
    applyStyle(node, style);
    const text = textIn(view);
    if (!text) {
      const parts = partsOf(view).map(plan);
      parts.forEach((part, index) => node.insertChild(part.node, index));
      return { view, style, node, parts };
    }
    const writing = measureText(text, fontScale);
    node.setMeasureFunc((wide, widthMode, high, heightMode) => {
      const room = widthMode === MeasureMode.Undefined ? Infinity : wide;
      const { rows, widest } = wrap(writing, room);
      const height = Math.min(rows, mostRows(view)) * writing.lineHeight;
      return {
        width: Math.min(Math.ceil(widest), room),
        height: heightMode === MeasureMode.Undefined ? height : Math.min(height, high),
      };
    });
    return { view, style, writing, node, parts: [] };
  }

  const root = plan({ type: 'View', props: { style: { width, height } }, children: screen });
  root.node.calculateLayout(width, height, Direction.LTR);
  const boxes = place(root);
  root.node.freeRecursive();
  config.free();
  return boxes;
}

function place({ node, parts, ...drawn }: Planned, parent?: Box): Box[] {
  const { left, top, width, height } = node.getComputedLayout();
  const edge = (side: Edge) => node.getComputedPadding(side) + node.getComputedBorder(side);
  const x = left + (parent?.left ?? 0);
  const y = top + (parent?.top ?? 0);
  const box: Box = {
    ...drawn,
    parent,
    parts: [],
    left: x,
    top: y,
    right: x + width,
    bottom: y + height,
    room: {
      width: width - edge(Edge.Left) - edge(Edge.Right),
      height: height - edge(Edge.Top) - edge(Edge.Bottom),
    },
  };
  parent?.parts.push(box);
  return [box, ...parts.flatMap((part) => place(part, box))];
}
