import { useState } from 'react';

import { useAppSelector } from '@/store/hooks';
import type { CountLine } from '@/store/stockCount/CountLine';

/** The line as it was loaded, or as it has been counted since on a screen above. */
export function useLatestCount<Line extends CountLine>(line: Line | undefined): Line | undefined {
  const saved = useAppSelector((state) => state.checksum.updateStoreCheckInventoryItem);
  const [before] = useState(saved);
  if (!line || !saved || saved === before || saved.db_id !== line.db_id) return line;
  const isNewer = (saved.check_time ?? '') >= (line.check_time ?? '');
  return isNewer ? { ...line, ...saved } : line;
}
