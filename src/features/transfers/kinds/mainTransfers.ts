import { graphql } from 'relay-runtime';

import type { TFTrackingGraphqlGetDetailByIdQuery } from '@/__generated__/TFTrackingGraphqlGetDetailByIdQuery.graphql';
import type { TFTrackingGraphqlListComingQuery } from '@/__generated__/TFTrackingGraphqlListComingQuery.graphql';
import type { TFTrackingGraphqlListQuery } from '@/__generated__/TFTrackingGraphqlListQuery.graphql';
import { operation } from '@/data/graphql/operation';
import { ServiceError } from '@/data/ServiceError';
import { actions } from '@/store/actions';

import type { TransferKind } from '../TransferKind';
import type { TransferOrder } from '../TransferOrder';

const askComing = operation<TFTrackingGraphqlListComingQuery>(graphql`
  query TFTrackingGraphqlListComingQuery(
    $store_id: Int!
    $date_greater_than_equal: String!
    $date_less_than_equal: String!
    $sku: String
  ) {
    transfer(
      store_id: $store_id
      date_greater_than_equal: $date_greater_than_equal
      date_less_than_equal: $date_less_than_equal
      incoming: 1
      sku: $sku
    )
  }
`);

const askAll = operation<TFTrackingGraphqlListQuery>(graphql`
  query TFTrackingGraphqlListQuery(
    $store_id: Int!
    $date_greater_than_equal: String!
    $date_less_than_equal: String!
    $sku: String
  ) {
    transfer(
      store_id: $store_id
      date_greater_than_equal: $date_greater_than_equal
      date_less_than_equal: $date_less_than_equal
      sku: $sku
    )
  }
`);

const askOne = operation<TFTrackingGraphqlGetDetailByIdQuery>(graphql`
  query TFTrackingGraphqlGetDetailByIdQuery($id: String!) {
    transfer(id: $id)
  }
`);

/** The service answers with JSON in a text. */
function decode<Data>({ transfer }: { readonly transfer?: string | null }): Data | null {
  if (!transfer) return null;
  try {
    return JSON.parse(transfer) as Data;
  } catch {
    throw new ServiceError();
  }
}

type Window = TFTrackingGraphqlListQuery['variables'];

/** The orders that come to a store. */
export const getListTFComing = async (window: Window) =>
  decode<TransferOrder[]>(await askComing(window)) ?? [];

/** All orders of a store. */
export const getListTF = async (window: Window) => decode<TransferOrder[]>(await askAll(window)) ?? [];

export const getDetailTFById = async (id: string) => decode<TransferOrder>(await askOne({ id }));

export const mainTransfers: TransferKind = {
  find: getDetailTFById,
  opens: {
    detail: actions.navDetailTFTracking,
    ofProduct: ({ product }) =>
      actions.navChangeScreen({ screenName: 'LIST_TF_FROM_PRODUCT_SCREEN', product }),
    search: () => actions.navChangeScreen({ screenName: 'SEARCH_TF_BY_CODE_SCREEN' }),
  },
};
