import { useState } from 'react';

import { useCallQuery } from '@/data/useCallQuery';

/**
 * The same as `useCallQuery`, but a failed load leaves nothing in sight until another one succeeds: quantities from
 * before a receipt would invite to a second one.
 */
export function useQuantities<Data, Variables extends object>(
  ask: (variables: Variables) => Promise<Data>,
  variables: Variables,
) {
  const query = useCallQuery(ask, variables);
  const [outdated, setOutdated] = useState<Data>();
  if (query.error && query.data !== outdated) setOutdated(query.data);
  return { ...query, data: query.data === outdated ? undefined : query.data };
}
