import dayjs, { type Dayjs } from 'dayjs';
import { graphql } from 'relay-runtime';

import type { HistoryBarCodeExpiredScreenStoreNearDateItemQuery as HistoryQuery } from '@/__generated__/HistoryBarCodeExpiredScreenStoreNearDateItemQuery.graphql';
import type { ScanBarCodeExpiredScreenStoreNearDateItemQuery as ScanQuery } from '@/__generated__/ScanBarCodeExpiredScreenStoreNearDateItemQuery.graphql';
import type { UpdateStoreNearDateItemMutation } from '@/__generated__/UpdateStoreNearDateItemMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import type { RowOf } from '@/store/kit/RowOf';

const scanQuery = graphql`
  query ScanBarCodeExpiredScreenStoreNearDateItemQuery($sku: String) {
    storeNearDateItem(sku: $sku) {
      ...NearDateItem @relay(mask: false)
    }
  }
`;

export const nearDateHistory = graphql`
  query HistoryBarCodeExpiredScreenStoreNearDateItemQuery(
    $limit: Int
    $page: Int
    $year_month: String
    $store_id: Int
    $sku: String
  ) {
    storeNearDateItem(limit: $limit, page: $page, year_month: $year_month, store_id: $store_id, sku: $sku) {
      ...NearDateItem @relay(mask: false)
    }
  }
`;

const mutation = graphql`
  mutation UpdateStoreNearDateItemMutation(
    $store_id: Int!
    $product_variant_id: Int!
    $quantity: Int!
    $expired_date: String!
    $id: Int
    $batch_number: String
  ) {
    updateStoreNearDateItem(
      store_id: $store_id
      product_variant_id: $product_variant_id
      quantity: $quantity
      expired_date: $expired_date
      id: $id
      batch_number: $batch_number
    ) {
      ...NearDateItem @relay(mask: false)
    }
  }
`;

/** Stock of one unit of a product that expires soon, as a store wrote it down. */
export type NearDateItem = RowOf<HistoryQuery, 'storeNearDateItem'>;
export type NearDateRecord = UpdateStoreNearDateItemMutation['variables'];

export const monthKey = (month: Dayjs) => month.format('YYYY-MM');

/** At noon it is the same day in Vietnam and in the service's own time. */
export const expiryText = (day: Dayjs) => day.startOf('day').hour(12).toISOString();

/** An entry for each unit of the product with this code, with what was last written down of it. */
export const findByCode = async (sku: string) =>
  (await runOperation<ScanQuery>(scanQuery, { sku })).storeNearDateItem ?? [];

/** What a store has written down of a product this month, the newest first. */
export const writtenThisMonth = async (
  store_id: number | undefined,
  sku: string | null | undefined,
  place = { page: 1, limit: 50 },
) =>
  (
    await runOperation<HistoryQuery>(nearDateHistory, {
      store_id,
      sku,
      year_month: monthKey(dayjs()),
      ...place,
    })
  ).storeNearDateItem ?? [];

/** Writes a new record, or with an `id` changes that one. */
export const saveNearDate = async (record: NearDateRecord) =>
  (await runOperation<UpdateStoreNearDateItemMutation>(mutation, record)).updateStoreNearDateItem;
