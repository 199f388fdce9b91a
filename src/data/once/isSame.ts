import dayjs from 'dayjs';

const plain = (text: string) => text.normalize('NFC').trim().replace(/\s+/g, ' ').toLowerCase();

const isNothing = (value: unknown) => value == null || value === '';
/** A day, perhaps with its time, and nothing else: a note may begin with one. */
const DATE = /^\d{4}-\d\d-\d\d([T ]\d\d:\d\d(:\d\d(\.\d+)?)?( ?(Z|[+-]\d\d:?\d\d))?)?$/;

/**
 * Broken numbers lose their last digits on the way; whole ones, such as ids and money, don't. Places are the same within
 * a metre.
 */
const areClose = (one: number, other: number) =>
  one === other ||
  (![one, other].every(Number.isInteger) &&
    Math.abs(one - other) <= Math.max(9e-6, 1e-7 * Math.abs(one), 1e-7 * Math.abs(other)));

function isSameText(one: string, other: string) {
  if (plain(one) === plain(other)) return true;
  if (!DATE.test(one) || !DATE.test(other)) return false;
  // Some services keep only the day of what they are sent.
  const isDay = [one, other].some((text) => text.length === 'YYYY-MM-DD'.length);
  return dayjs(one).isSame(other, isDay ? 'day' : 'second');
}

/**
 * Whether a service holds what was sent, or still what was shown. It may have tidied blanks and capitals, and written
 * numbers and times its own way. Of an object, only the fields of `wanted` count; lists may be in any order.
 */
export function isSame(held: unknown, wanted: unknown): boolean {
  if (isNothing(wanted)) return isNothing(held) || (Array.isArray(held) && held.length === 0);
  if (Array.isArray(wanted)) {
    const left = Array.isArray(held) ? [...(held as unknown[])] : [];
    return (
      left.length === wanted.length &&
      wanted.every((item: unknown) => {
        const at = left.findIndex((other) => isSame(other, item));
        if (at >= 0) left.splice(at, 1);
        return at >= 0;
      })
    );
  }
  if (typeof wanted === 'object')
    return (
      typeof held === 'object' &&
      held !== null &&
      Object.entries(wanted as object).every(([field, value]) =>
        isSame((held as Record<string, unknown>)[field], value),
      )
    );
  if (isNothing(held)) return false;
  if (typeof wanted === 'number' || typeof held === 'number') return areClose(Number(held), Number(wanted));
  return isSameText(String(held), String(wanted));
}
