import { use, useEffect, useReducer, useRef } from 'react';

import { RouteContext } from './useRoute';

/**
 * For what opens or closes screens after an answer: it happens while the screen that asked is on top, so it waits
 * until what was opened above has gone. With its screen closed, it never happens.
 */
export function useWhenOnTop() {
  const isOnTop = use(RouteContext)?.isOnTop ?? true;
  const waiting = useRef<(() => void)[]>([]);
  const [, wake] = useReducer((times: number) => times + 1, 0);

  useEffect(() => {
    if (isOnTop) waiting.current.splice(0).forEach((move) => move());
  });

  return (move: () => void) => {
    waiting.current.push(move);
    wake();
  };
}
