import type { BanknoteCounts } from '@/store/cash/CashCollection';

/** The banknotes by the names that the service gives them, the largest first, as they are counted. */
export const denominations = [
  { id: 'numOf500kNotes', value: 500_000 },
  { id: 'numOf200kNotes', value: 200_000 },
  { id: 'numOf100kNotes', value: 100_000 },
  { id: 'numOf50kNotes', value: 50_000 },
  { id: 'numOf20kNotes', value: 20_000 },
  { id: 'numOf10kNotes', value: 10_000 },
  { id: 'numOf5kNotes', value: 5000 },
  { id: 'numOf2kNotes', value: 2000 },
  { id: 'numOf1kNotes', value: 1000 },
  { id: 'numOf500Notes', value: 500 },
  { id: 'numOf200Notes', value: 200 },
] as const;

/** 0 for a note that this app doesn't know. */
export const faceValueOf = (name: string) => denominations.find(({ id }) => id === name)?.value ?? 0;

export const countedIn = (counts: BanknoteCounts) =>
  Object.entries(counts).reduce((sum, [name, count]) => sum + faceValueOf(name) * count, 0);
