import { useEffect, useRef } from 'react';

/**
 * Begins a round of questions, and gives what tells whether its answers still count: not once a newer round has
 * begun, and not when the screen is gone, because the next employee may have signed in.
 */
export function useRounds() {
  const current = useRef<object | null>(null);
  useEffect(() => () => void (current.current = null), []);
  return () => {
    const round = {};
    current.current = round;
    return () => current.current === round;
  };
}
