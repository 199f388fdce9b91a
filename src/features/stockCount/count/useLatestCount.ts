import { useState } from 'react';

import type { CountLine, SavedCountLine } from '@/store/stockCount/CountLine';

import { useCountNews } from '../shared/useCountNews';
import { askForLine } from './askForLine';

/** The line of a period as it was loaded, or as it has been counted since. */
export function useLatestCount<Line extends CountLine | undefined>(
  line: Line,
  check_id: number | undefined,
): Line {
  const [latest, setLatest] = useState<SavedCountLine>();
  useCountNews((saved) => {
    if (saved) setLatest(saved);
    else if (line)
      // If that fails too, the next count finds out. What it tells meanwhile is newer.
      askForLine({ id: line.db_id, check_id }).then(
        (now) => setLatest((held) => (held === latest ? now : held)),
        () => {},
      );
  });
  if (!line || latest?.db_id !== line.db_id) return line;
  const isNewer = (latest.check_time ?? '') >= (line.check_time ?? '');
  return isNewer ? { ...line, ...latest } : line;
}
