import dayjs from 'dayjs';
import { useState } from 'react';

export interface StockLocationScanEntry {
  codeProduct: string;
  codePosition: string;
  /** What was found wrong there, if anything. */
  issueType?: number | null;
  /** When the pair was first found. */
  date: string;
}

type Pair = Pick<StockLocationScanEntry, 'codeProduct' | 'codePosition'>;

const isSame = (a: Pair, b: Pair) => a.codeProduct === b.codeProduct && a.codePosition === b.codePosition;

/** The shelves that were checked since the screen was opened, each once. */
export function useScannedList() {
  const [entries, setEntries] = useState<readonly StockLocationScanEntry[]>([]);
  return {
    entries,
    record: (codeProduct: string, codePosition: string, issueType?: number | null) =>
      setEntries((known) => {
        const pair = { codeProduct, codePosition };
        return known.some((entry) => isSame(entry, pair))
          ? known.map((entry) => (isSame(entry, pair) ? { ...entry, issueType } : entry))
          : [...known, { ...pair, issueType, date: dayjs().toISOString() }];
      }),
  };
}
