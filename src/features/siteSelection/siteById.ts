import { graphql } from 'relay-runtime';

import type { SiteSelectionGetByIdQuery } from '@/__generated__/SiteSelectionGetByIdQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import type { RowOf } from '@/store/kit/RowOf';

export const siteByIdQuery = graphql`
  query SiteSelectionGetByIdQuery($id: Int!) {
    siteSelection(id: $id) {
      ...SiteSelectionRow @relay(mask: false)
      address
      map_picture
      owner_name
      owner_phone
      cluster_type
      store_type
      include_vat
      rental_price
      asm {
        name
      }
      leader {
        name
      }
      staff {
        name
      }
      residential_existing
      morning_shift
      afternoon_shift
      transaction_3_month
      transaction_6_month
      transaction_max
      abv_area_3_month
      abv_area_6_month
      abv_area_max
      abv_store_3_month
      abv_store_6_month
      abv_store_max
    }
  }
`;

/** A site that may become a store, with all that is known of it. */
export type WholeSite = RowOf<SiteSelectionGetByIdQuery, 'siteSelection'>;

/** Why a site can't be edited any more. */
export const PUBLISHED = 'Mặt bằng này đã được publish';

/** How a site stands now. */
export const getSiteSelectionGetById = async (id: number) =>
  (await runOperation<SiteSelectionGetByIdQuery>(siteByIdQuery, { id })).siteSelection?.[0];
