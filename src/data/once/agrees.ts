import { isSame } from './isSame';

/** Whether nothing in a record speaks against `known`: a field that a service leaves out says neither yes nor no. */
export function agrees(held: unknown, known: unknown): boolean {
  if (held == null) return true;
  if (typeof held !== 'object' || typeof known !== 'object' || known === null) return isSame(held, known);
  if (Array.isArray(held) && Array.isArray(known))
    return held.length === known.length && known.every((item) => held.some((own) => agrees(own, item)));
  return Object.entries(known).every(([field, value]) =>
    agrees((held as Record<string, unknown>)[field], value),
  );
}
