import { useState } from 'react';

import { useChosen } from '@/navigation/useReturn';

import type { RowKey } from './ListSource';

/**
 * Ticks on the rows of a list, kept by record id. They end when their scope changes: pass the list's `edition`,
 * which changes with every pull-down and filter, but not with the news.
 */
export function useTicks(scope: string | number) {
  const [held, setHeld] = useState<{ scope: string | number; keys: readonly RowKey[] }>({ scope, keys: [] });
  if (held.scope !== scope) setHeld({ scope, keys: [] });
  const { keys } = held;
  useChosen(keys.length > 0);
  return {
    /** The ticked ids, in the order in which they were ticked. */
    keys,
    has: (key: RowKey) => keys.includes(key),
    toggle: (key: RowKey) =>
      setHeld((last) => ({
        ...last,
        keys: last.keys.includes(key) ? last.keys.filter((other) => other !== key) : [...last.keys, key],
      })),
    setKeys: (next: readonly RowKey[]) => setHeld((last) => ({ ...last, keys: next })),
    clear: () => setHeld((last) => ({ ...last, keys: [] })),
  };
}
