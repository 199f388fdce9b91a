import { useContext } from 'react';
import { useStore } from 'react-redux';

import { newsOf, useNews } from '@/data/once/newsOf';
import { RouteContext } from '@/navigation/useRoute';
import { screensOf } from '@/store/nav/router';
import type { RootState } from '@/store/rootReducer';

/** Names the screen whose filter was applied or cleared. */
const filterNews = newsOf<string>();

/** Says that the screen on top has got its filter. */
export function useTellFilter() {
  const { getState } = useStore<RootState>();
  return () => filterNews.tell(screensOf(getState().nav).at(-1)?.key);
}

/** Loads again with each filter: who applies the same as before wants to see how things stand now. */
export function useFilterNews(load: () => void) {
  const key = useContext(RouteContext)?.route.key;
  useNews(filterNews, (filtered) => {
    if (filtered === key) load();
  });
}
