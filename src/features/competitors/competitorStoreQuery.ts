/*
 * Holds the query for competitors' stores and derives the type of a row from it. The list pages
 * through it, and the creation hook searches it for a store that was sent before.
 */
import { graphql } from 'relay-runtime';

import type { competitorStoreOpenNewQuery } from '@/__generated__/competitorStoreOpenNewQuery.graphql';
import type { RowOf } from '@/store/kit/RowOf';

/**
 * The creation hook compares address, opened_at, description, competitor.db_id and images; without
 * one of them it could not recognise its own store.
 */
export const competitorStoreQuery = graphql`
  query competitorStoreOpenNewQuery(
    $limit: Int = 256
    $page: Int = 1
    $id: Int
    $competitor_id: Int
    $address_like: String
  ) {
    competitorStoreOpenNew(
      limit: $limit
      page: $page
      id: $id
      competitor_id: $competitor_id
      address_like: $address_like
    ) {
      id
      db_id
      address
      province
      district
      ward
      province_id
      district_id
      ward_id
      opened_at
      latitude
      longitude
      description
      competitor {
        id
        db_id
        name
        description
      }
      images
      type
    }
  }
`;

/** A store that another chain has opened. */
export type CompetitorStore = RowOf<competitorStoreOpenNewQuery, 'competitorStoreOpenNew'>;
