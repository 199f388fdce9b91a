import { readWhole } from './readWhole';

export interface Selection {
  start: number;
  end: number;
}

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** How many characters two texts begin with alike. */
function sharedStart(one: string, other: string) {
  let count = 0;
  while (count < one.length && one[count] === other[count]) count++;
  return count;
}

/** How many more they end with alike. */
function sharedEnd(one: string, other: string, start = 0) {
  let count = 0;
  const most = Math.min(one.length, other.length) - start;
  while (count < most && one.at(-1 - count) === other.at(-1 - count)) count++;
  return count;
}

/** What was put into a text, where nobody knows what was selected. */
export function typedInto(text: string, next: string) {
  const start = sharedStart(text, next);
  return next.slice(start, next.length - sharedEnd(text, next, start));
}

/** What an edit makes of a number whose digits may be grouped: the digits left and right of the caret by now. */
export function readEdit(text: string, { start, end }: Selection, next: string) {
  const [before, after] = [text.slice(0, start), text.slice(end)];
  const [left, right] = [digitsOf(before), digitsOf(after)];
  if (next.startsWith(before) && next.endsWith(after) && next.length >= before.length + after.length) {
    const typed = next.slice(before.length, next.length - after.length);
    return { typed, left: left + readWhole(typed), right };
  }

  const [old, now] = [digitsOf(text), digitsOf(next)];
  const typed = typedInto(text, next);
  // Only the mark beside the caret went: the digit behind it was meant.
  if (now === old && start === end && next.length === text.length - 1) {
    if (/\D$/.test(before)) return { typed, left: left.slice(0, -1), right };
    if (/^\D/.test(after)) return { typed, left, right: right.slice(1) };
  }
  const alike = sharedStart(old, now);
  if (alike + sharedEnd(old, now, alike) < Math.min(old.length, now.length))
    return { typed, left: readWhole(next), right: '' };
  // Something was deleted, or the phone is ahead and has not grouped the digits yet.
  const caret = now.length - Math.min(right.length, sharedEnd(old, now));
  return { typed, left: now.slice(0, caret), right: now.slice(caret) };
}
