import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { PageSpinner } from '@/components/states/PageSpinner';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import type { GraphQuery } from '@/data/graphql/useGraphQuery';

/** How the load of one part of a request stands: under way, or failed and to be tried again. */
export function LoadState({ data, isLoading, error, reload }: GraphQuery<unknown>) {
  if (error && !isAlreadyShown(error)) return <LoadFailedRow onRetry={reload} />;
  return !data && isLoading ? <PageSpinner /> : null;
}
