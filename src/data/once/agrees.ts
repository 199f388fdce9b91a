import { isSame } from './isSame';

/** Whether nothing in a record speaks against `known`: a field that a service leaves out says neither yes nor no. */
export function agrees(held: object, known: object): boolean {
  return Object.entries(known).every(([field, value]) => {
    const own = (held as Record<string, unknown>)[field];
    if (own == null) return true;
    const isRecord = typeof own === 'object' && typeof value === 'object' && value !== null;
    return isRecord ? agrees(own, value as object) : isSame(own, value);
  });
}
