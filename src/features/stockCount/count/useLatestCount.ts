import { useAppSelector } from '@/store/hooks';
import type { CountLine } from '@/store/stockCount/CountLine';

/** The line as it was loaded, or as it has been saved since on a screen above. */
export function useLatestCount<Line extends CountLine>(line: Line | undefined): Line | undefined {
  const saved = useAppSelector((state) => state.checksum.updateStoreCheckInventoryItem);
  const isNewer = saved?.db_id === line?.db_id && (saved?.check_time ?? '') >= (line?.check_time ?? '');
  return line && saved && isNewer ? { ...line, ...saved } : line;
}
