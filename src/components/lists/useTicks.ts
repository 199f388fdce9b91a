import { useState } from 'react';

import type { RowKey } from './ListSource';

/**
 * Ticks on the rows of a list, kept by record id. They end with their scope: pass the list's `edition`, which
 * changes with every reload and filter.
 */
export function useTicks(scope: string | number) {
  const [held, setHeld] = useState<{ scope: string | number; keys: readonly RowKey[] }>({ scope, keys: [] });
  const keys = held.scope === scope ? held.keys : [];
  const setKeys = (next: readonly RowKey[]) => setHeld({ scope, keys: next });
  return {
    /** The ticked ids, in the order in which they were ticked. */
    keys,
    has: (key: RowKey) => keys.includes(key),
    toggle: (key: RowKey) =>
      setKeys(keys.includes(key) ? keys.filter((other) => other !== key) : [...keys, key]),
    setKeys,
    clear: () => setKeys([]),
  };
}
