import { useEffect, useEffectEvent } from 'react';

import { isAlreadyShown } from '../AlreadyShownError';
import type { GraphQuery } from '../graphql/useGraphQuery';

const ASK_AGAIN_AFTER = 5000;

/** For what nobody would think of asking again, such as a right to do something: without an answer, it is asked anew. */
export function useAskAgain({ error, reload }: Pick<GraphQuery<unknown>, 'error' | 'reload'>) {
  const askAgain = useEffectEvent(reload);
  useEffect(() => {
    if (!error || isAlreadyShown(error)) return;
    const timer = setTimeout(askAgain, ASK_AGAIN_AFTER);
    return () => clearTimeout(timer);
  }, [error]);
}
