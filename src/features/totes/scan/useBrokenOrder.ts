import { useRef, useState } from 'react';

/** A code came out of its order. */
export interface BrokenOrder {
  message: string;
  /** That code and those that came after it: none of them is in the list. */
  codes: readonly string[];
}

/**
 * Once a code came out of its order, nobody knows what the next ones belong to: they are kept apart until the
 * employee has seen it. A handset is quicker than the screen, so what is drawn isn't asked.
 */
export function useBrokenOrder() {
  const [drawn, setDrawn] = useState<BrokenOrder | null>(null);
  const latest = useRef<BrokenOrder | null>(null);

  function set(next: BrokenOrder | null) {
    latest.current = next;
    setDrawn(next);
  }

  return {
    order: drawn,
    begin: (message: string, code: string) => set({ message, codes: [code] }),
    /** Gives whether the code was kept apart. */
    keep(code: string) {
      if (!latest.current) return false;
      const { message, codes } = latest.current;
      set({ message, codes: [...codes, code] });
      return true;
    },
    end: () => set(null),
  };
}
