/*
 * Loads the order types and the fail reasons in one query, for the form of an older order.
 */
import { graphql } from 'relay-runtime';

import type { EditOrderQuery } from '@/__generated__/EditOrderQuery.graphql';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import type { RowOf } from '@/store/kit/RowOf';

export type OrderType = RowOf<EditOrderQuery, 'prescriptionOrderType'>;

const query = graphql`
  query EditOrderQuery {
    prescriptionOrderType {
      id
      value
      label
      with_receipt_id
      group_name
      label_in_group
    }
    prescriptionOrderFailReason {
      id
      value
      label
    }
  }
`;

/** What can have become of a prescription, and why products were not sold. */
export function useOrderChoices() {
  // The query takes no variables, so the choices are the same whatever order is being edited.
  const choices = useGraphQuery<EditOrderQuery>(query, {});
  // Both lists are empty until data is there, so `query` goes along to tell "not loaded" from
  // "nothing to choose".
  return {
    query: choices,
    types: choices.data?.prescriptionOrderType ?? [],
    reasons: choices.data?.prescriptionOrderFailReason ?? [],
  };
}
