import { useEffect, useState } from 'react';

/** Seconds that are left of so many, by the clock: a phone that slept in between has not lost them. */
export function useCountdown(seconds: number) {
  const [start, setStart] = useState(() => Date.now());
  const [now, setNow] = useState(start);
  const left = Math.max(0, seconds - Math.floor((now - start) / 1000));
  const isRunning = left > 0;

  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);

  function restart() {
    setStart(Date.now());
    setNow(Date.now());
  }
  return { left, restart };
}
