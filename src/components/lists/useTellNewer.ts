import { isSame } from '@/data/once/isSame';
import type { News } from '@/data/once/newsOf';

import { useOnChange } from '../utils/useOnChange';

interface WithStatus {
  status?: number | string | null;
}

/**
 * A page asks for its record when it opens. If a colleague has taken that further since the row was loaded from which it
 * was opened, the screens below hear of it; also where it was a notification that opened it, above whatever lay open.
 */
export function useTellNewer<Now extends WithStatus>(
  news: Pick<News<Now>, 'tell'>,
  /** A notification knows of no status. */
  row: WithStatus,
  now: Now | null | undefined,
) {
  useOnChange(now != null, () => {
    if (now && !(row.status != null && isSame(now.status, row.status))) news.tell(now);
  });
}
