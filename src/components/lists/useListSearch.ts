import { useState } from 'react';

/**
 * The text that a list is searched for, where a pull-down drops the search:
 *
 *     const search = useListSearch();
 *     <SearchField key={search.times} value={search.text} onSearch={search.begin} delay={null} />
 */
export function useListSearch() {
  const [{ text, times }, setSearch] = useState({ text: '', times: 0 });
  return {
    text,
    /** Counts the dropped searches: a field with this key is empty after each. */
    times,
    begin: (wanted: string) => setSearch((last) => ({ ...last, text: wanted })),
    /** Also empties a field whose text was not searched for yet. */
    drop: () => setSearch((last) => ({ text: '', times: last.times + 1 })),
  };
}
