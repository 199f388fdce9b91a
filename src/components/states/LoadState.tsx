import { isAlreadyShown } from '@/data/AlreadyShownError';
import type { GraphQuery } from '@/data/graphql/useGraphQuery';

import { LoadFailedRow } from '../lists/LoadFailedRow';
import { PageSpinner } from './PageSpinner';

/** How the load of one part of a request stands: under way, or failed and to be tried again. */
export function LoadState({ data, isLoading, error, reload }: GraphQuery<unknown>) {
  if (error && !isAlreadyShown(error)) return <LoadFailedRow onRetry={reload} />;
  return !data && isLoading ? <PageSpinner /> : null;
}
