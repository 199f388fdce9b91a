import { useEffect, useEffectEvent } from 'react';

type Listener<Changed> = (changed?: Changed) => void;

/** How the screens that show records of one kind hear of what one of them, or a dialog, has done. */
export interface News<Changed> {
  /** Tells how a record stands now; without one, that something may have changed and has to be asked for again. */
  tell: Listener<Changed>;
  listen: (listener: Listener<Changed>) => () => void;
}

export function newsOf<Changed>(): News<Changed> {
  const listeners = new Set<Listener<Changed>>();
  return {
    tell: (changed) => [...listeners].forEach((listener) => listener(changed)),
    listen: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

/** Hears the news for as long as the screen is open, also while others lie above it. */
export function useNews<Changed>(news: Pick<News<Changed>, 'listen'>, react: Listener<Changed>) {
  const hear = useEffectEvent(react);
  useEffect(() => news.listen((changed) => hear(changed)), [news]);
}
