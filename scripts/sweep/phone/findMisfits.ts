import { isField, isScroller, mostRows, type Box } from './layOut';
import { wrap } from './measureText';
import { systemBars, type Phone } from './phones';

/** A difference that nobody sees. */
const SLACK = 2;
/** Addresses and long numbers may break anywhere. */
const LONG = 18;

const isButton = ({ view: { props } }: Box) =>
  Boolean(props.onClick || props.onResponderGrant || props.onPress);
const isReadable = ({ writing }: Box) => /[\p{L}\p{N}]/u.test(writing?.text ?? '');

const textOf = (box: Box): string =>
  [isReadable(box) && box.writing?.text.replace(/\s+/g, ' ').trim(), ...box.parts.map(textOf)]
    .filter(Boolean)
    .join(' ');

function nameOf(box: Box) {
  const label = box.view.props.accessibilityLabel as string | undefined;
  return `"${(textOf(box) || label || box.view.type).slice(0, 50)}"`;
}

function* around({ parent }: Box) {
  for (let box = parent; box; box = box.parent) yield box;
}

const isContent = ({ parent }: Box) => parent !== undefined && isScroller(parent.view);

const isInList = (box: Box) =>
  [...around(box)].some(({ view }) => isScroller(view) && !view.props.horizontal);

/** How far down there is something to see or to press. */
const endOf = (box: Box): number =>
  isScroller(box.view) || box.parts.length === 0 || isButton(box)
    ? box.bottom
    : Math.max(...box.parts.map(endOf));

/** Texts that go on within a word, or have no room. What ends in "…" was meant to. */
function* findTornText(box: Box) {
  const { view, writing, room } = box;
  if (!writing || isField(view) || !isReadable(box)) return;
  const most = mostRows(view);
  for (const { text, width } of writing.lines.flat())
    if (most > 1 && text.length < LONG && width > room.width + SLACK)
      yield `breaks "${text}" of ${nameOf(box)} in two`;
  const rows = Math.min(wrap(writing, room.width + 1).rows, most);
  if ((rows - 0.25) * writing.lineHeight > room.height) yield `cuts off ${nameOf(box)}`;
}

/** What sticks out to where no finger can follow it. */
function* findLost(box: Box, { width, height }: Phone) {
  const { parent, view, style, top, bottom } = box;
  if (!parent) return;
  const outer = [...around(box)];
  const canComeIn = outer.some(({ view, style }) => view.props.horizontal || style.overflow === 'hidden');
  const isAside = (one: Box) => one.left < -SLACK || one.right > width + SLACK;
  if (!canComeIn && isAside(box) && !isAside(parent)) yield `has ${nameOf(box)} out of the screen`;

  const isReached = isButton(box) || isField(view);
  if (isReached && !isInList(box) && top > SLACK && bottom > height - systemBars.bottom + SLACK)
    yield `has ${nameOf(box)} under the system's bar`;

  const isPlaced = style.position === 'absolute' || isScroller(parent.view) || isContent(parent);
  if (!isPlaced && bottom > parent.bottom + SLACK && textOf(box)) yield `has no room for ${nameOf(box)}`;
}

/** A list that ends before its last row, or below the window. */
function* findLostRows(box: Box, { height }: Phone) {
  const [content] = box.parts;
  if (!isScroller(box.view) || box.view.props.horizontal || !content || isInList(box)) return;
  const rows = content.parts.filter(({ style }) => style.position !== 'absolute');
  const scrolled = Math.max(0, content.bottom - box.bottom);
  const end = Math.min(box.bottom, height - systemBars.bottom);
  if (Math.max(...rows.map(endOf)) - scrolled > end + SLACK)
    yield `can't scroll to the end of ${nameOf(box)}`;
}

/** What has no room on a phone, or lies where no finger reaches it. */
export const findMisfits = (boxes: Box[], phone: Phone) =>
  boxes
    .filter(({ left, right, top, bottom }) => right > left || bottom > top)
    .flatMap((box) => [...findTornText(box), ...findLost(box, phone), ...findLostRows(box, phone)]);
