import type { Dayjs } from 'dayjs';
import { useMemo } from 'react';
import { graphql } from 'relay-runtime';

import type { RefundAmountQuery } from '@/__generated__/RefundAmountQuery.graphql';
import { useGraphQuery, type GraphQuery } from '@/data/graphql/useGraphQuery';
import { ServiceError } from '@/data/ServiceError';

const query = graphql`
  query RefundAmountQuery($store_id: Int!, $month: String!) {
    refundAmount(store_id: $store_id, month: $month)
  }
`;

/** What the chain owes the store for a month and its weeks, in đồng. What isn't known yet is missing. */
export type RefundAmountData = Partial<
  Record<'month' | 'week_1' | 'week_2' | 'week_3' | 'week_4', { amount?: number } | null>
>;

function readRefund(text: string | null | undefined): RefundAmountData | ServiceError {
  if (!text) return {};
  try {
    return (JSON.parse(text) as RefundAmountData | null) ?? {};
  } catch {
    return new ServiceError();
  }
}

export function useRefund(store_id: number | undefined, month: Dayjs): GraphQuery<RefundAmountData> {
  const answer = useGraphQuery<RefundAmountQuery>(
    query,
    { store_id: store_id ?? 0, month: month.format('YYYY-MM-01') },
    { force: true, skip: store_id === undefined },
  );
  const { data } = answer;
  const refund = useMemo(() => data && readRefund(data.refundAmount), [data]);
  return refund instanceof ServiceError
    ? { ...answer, data: undefined, error: answer.error ?? refund }
    : { ...answer, data: refund };
}
