import { use, useEffect, useRef } from 'react';

import { RouteContext } from './useRoute';

/**
 * For what opens or closes screens after an answer: it happens while the screen that asked is on top, so it waits
 * until what was opened above has gone. With its screen closed, it never happens.
 */
export function useWhenOnTop() {
  const isOnTop = use(RouteContext)?.isOnTop ?? true;
  const mayMove = useRef(false);
  const waiting = useRef<(() => void)[]>([]);

  useEffect(() => {
    mayMove.current = isOnTop;
    if (isOnTop) waiting.current.splice(0).forEach((move) => move());
    return () => void (mayMove.current = false);
  }, [isOnTop]);

  // At once if it can: a press of the back button in between would still find the old screen.
  return (move: () => void) => {
    if (mayMove.current) move();
    else waiting.current.push(move);
  };
}
