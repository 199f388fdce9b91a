import { graphql } from 'relay-runtime';

import type { SiteGraphqlListAllSiteQuery } from '@/__generated__/SiteGraphqlListAllSiteQuery.graphql';
import { Colors } from '@/config/theme/Colors';
import type { RowOf } from '@/store/kit/RowOf';

import type { ReferralSite } from '../referral/ReferralSite';

graphql`
  fragment StoreSiteFields on StoreSite {
    db_id
    code
    address
    status
    db_status
    images
    area
    frontage
    price
    latitude
    longitude
    width
    length
    has_tree
    has_hawker
    has_office
    has_school
    has_factory
    has_hospitals
    has_coach_station
    has_construction_permit
    has_churches_temples
  }
`;

export const queryListAllSite = graphql`
  query SiteGraphqlListAllSiteQuery(
    $limit: Int!
    $page: Int!
    $search: String
    $status: [Int!]
    $province_id: Int
    $district_id: Int
  ) {
    storeSite(
      limit: $limit
      page: $page
      search: $search
      status: $status
      province_id: $province_id
      district_id: $district_id
    ) {
      ...StoreSiteFields @relay(mask: false)
    }
  }
`;

export const queryListMySite = graphql`
  query SiteGraphqlListMySiteQuery(
    $limit: Int!
    $page: Int!
    $search: String
    $status: [Int!]
    $province_id: Int
    $district_id: Int
  ) {
    myStoreSite(
      limit: $limit
      page: $page
      search: $search
      status: $status
      province_id: $province_id
      district_id: $district_id
    ) {
      ...StoreSiteFields @relay(mask: false)
    }
  }
`;

/** Proposed premises as the main service knows them, under other names than the service that takes them. */
export type StoreSite = RowOf<SiteGraphqlListAllSiteQuery, 'storeSite'>;

const colors = [
  Colors.green,
  Colors.orange,
  Colors.orange,
  Colors.orange,
  Colors.red,
  Colors.primaryKeyColor,
];
export const storeSiteColor = (db_status?: number | null) => colors[db_status ?? -1] ?? Colors.orange;

/** The steps of the one service in those of the other. */
const steps: Record<string, number> = {
  FALSE: 0,
  ASIGNED: 1,
  PENDING: 1,
  DONE: 2,
  SIGNED: 3,
  REJECT: 4,
  UNDER_CON: 5,
  OPENED: 5,
};
/** Nothing where none is chosen: an empty list may match no premises. */
export const stepsOf = (codes: readonly string[]) =>
  codes.length > 0 ? [...new Set(codes.flatMap((code) => steps[code] ?? []))] : undefined;

/** The record that the detail reads. */
export const referralOf = (site: StoreSite): ReferralSite => ({
  id: site.db_id,
  status: Object.keys(steps).find((code) => steps[code] === site.db_status),
  address: site.address,
  length: site.length,
  width: site.width,
  rental_area: site.area,
  facade_number: site.frontage,
  rental_price: site.price,
  lat: site.latitude,
  lng: site.longitude,
  location_pictures: site.images,
});
