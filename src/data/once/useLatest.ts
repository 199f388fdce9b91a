import { useState } from 'react';

import { useNews, type News } from './newsOf';

/** A record that a screen was opened with, and as the news have it from then on. */
export function useLatest<Shown extends object, Changed extends Shown>(
  news: Pick<News<Changed>, 'listen'>,
  opened: Shown,
  id: keyof Shown,
): Shown {
  const [latest, setLatest] = useState(opened);
  useNews(news, (changed) => {
    if (changed && changed[id] === latest[id]) setLatest(changed);
  });
  return latest;
}
