import { useState } from 'react';

import type { storeWorkingShiftCheckoutReasonQuery } from '@/__generated__/storeWorkingShiftCheckoutReasonQuery.graphql';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { checkoutReasonsQuery, sharedQueries } from '@/data/sharedQueries';
import type { RowOf } from '@/store/kit/RowOf';

type Answer = storeWorkingShiftCheckoutReasonQuery['response'];
export type CheckoutReason = RowOf<
  storeWorkingShiftCheckoutReasonQuery,
  'StoreWorkingShiftCheckoutReasonQuery'
>;

/** Why a shift may end, as the service lists it. Without a list at first, it can be asked for again. */
export function useCheckoutReasons() {
  const { data } = useGraphQuery<storeWorkingShiftCheckoutReasonQuery>(
    checkoutReasonsQuery,
    {},
    { force: true },
  );
  const [later, setLater] = useState<Answer>();
  const reasonsOf = (answer?: Answer) => answer?.StoreWorkingShiftCheckoutReasonQuery ?? [];

  async function loadReasons() {
    const answer = await sharedQueries.storeWorkingShiftCheckoutReasonQuery({}).catch(() => undefined);
    setLater(answer);
    return reasonsOf(answer);
  }

  return { reasons: reasonsOf(later ?? data), loadReasons };
}
