import { useState } from 'react';
import { graphql } from 'relay-runtime';

import type { storeWorkingShiftCheckoutReasonQuery } from '@/__generated__/storeWorkingShiftCheckoutReasonQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';

const query = graphql`
  query storeWorkingShiftCheckoutReasonQuery {
    StoreWorkingShiftCheckoutReasonQuery {
      id
      value
      label
    }
  }
`;

type Answer = storeWorkingShiftCheckoutReasonQuery['response'];
export type CheckoutReason = NonNullable<Answer['StoreWorkingShiftCheckoutReasonQuery']>[number];

/** Why a shift may end, as the service lists it. Without a list at first, it can be asked for again. */
export function useCheckoutReasons() {
  const { data } = useGraphQuery<storeWorkingShiftCheckoutReasonQuery>(query, {}, { force: true });
  const [later, setLater] = useState<Answer>();
  const reasonsOf = (answer?: Answer) => answer?.StoreWorkingShiftCheckoutReasonQuery ?? [];

  async function loadReasons() {
    const answer = await runOperation<storeWorkingShiftCheckoutReasonQuery>(query, {}).catch(() => undefined);
    setLater(answer);
    return reasonsOf(answer);
  }

  return { reasons: reasonsOf(later ?? data), loadReasons };
}
