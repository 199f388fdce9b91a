import { useState } from 'react';

/**
 * The text that a list is searched for, where a pull-down drops the search:
 *
 *     const search = useListSearch();
 *     <SearchField key={search.times} {...search.field} />
 */
export function useListSearch() {
  const [{ text, times }, setSearch] = useState({ text: '', times: 0 });
  return {
    text,
    /** Counts the dropped searches: a field with this key is empty after each. */
    times,
    field: {
      value: text,
      onSearch: (wanted: string) => setSearch((last) => ({ ...last, text: wanted })),
      // It begins with the search key.
      delay: null,
    },
    /** Also empties a field whose text was not searched for yet. */
    drop: () => setSearch((last) => ({ text: '', times: last.times + 1 })),
  };
}
