import { graphql } from 'relay-runtime';

import type { SiteSelectionQuery } from '@/__generated__/SiteSelectionQuery.graphql';
import type { RowOf } from '@/store/kit/RowOf';

graphql`
  fragment SiteSelectionRow on SiteSelection {
    id
    db_id
    street_no
    street_name
    width
    length
    rental_area
    lat
    lng
    location_pictures
    published
    ratings {
      score
      label
    }
    ward {
      id
      db_id
      name
    }
    district {
      id
      db_id
      name
    }
    city {
      id
      db_id
      name
    }
  }
`;

export const siteSelectionQuery = graphql`
  query SiteSelectionQuery(
    $page: Int
    $lat: Float
    $lng: Float
    $province_id: Int
    $district_id: Int
    $ward_id: Int
    $processing_steps: String
  ) {
    siteSelection(
      page: $page
      lat: $lat
      lng: $lng
      province_id: $province_id
      district_id: $district_id
      ward_id: $ward_id
      processing_steps: $processing_steps
    ) {
      ...SiteSelectionRow @relay(mask: false)
      floors
    }
  }
`;

/** A site as the list holds it. */
export type SiteSelection = RowOf<SiteSelectionQuery, 'siteSelection'>;
