import { graphql } from 'relay-runtime';

import type { PublishSiteSelectionMutation } from '@/__generated__/PublishSiteSelectionMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { changeOnce } from '@/data/once/changeOnce';
import { saysDone } from '@/data/once/saysDone';

import { getSiteSelectionGetById, PUBLISHED, type WholeSite } from '../siteById';
import { siteNews } from '../siteNews';
import type { SiteSelection } from './siteSelectionQuery';

const mutation = graphql`
  mutation PublishSiteSelectionMutation(
    $id: Int!
    $province_id: Int!
    $district_id: Int!
    $ward_id: Int!
    $street_no: String!
    $street_name: String!
  ) {
    publishSiteSelection(
      id: $id
      province_id: $province_id
      district_id: $district_id
      ward_id: $ward_id
      street_no: $street_no
      street_name: $street_name
    ) {
      id
    }
  }
`;

type Seen = Pick<SiteSelection, 'db_id' | 'published' | 'ratings' | 'street_no' | 'street_name'>;

/** Publishes a site as it is now. */
export const publishSite = (seen: SiteSelection) =>
  changeOnce<Seen, WholeSite>({
    name: `publication of site ${seen.db_id}`,
    content: null,
    look: () => getSiteSelectionGetById(seen.db_id),
    seen,
    watch: ({ published, ratings, street_no, street_name }) => [
      Boolean(published),
      ratings?.score,
      street_no,
      street_name,
    ],
    movedOn: ({ published }) =>
      published
        ? PUBLISHED
        : 'Thông tin mặt bằng này vừa được sửa ở nơi khác. Vui lòng xem lại trước khi publish.',
    isDone: ({ published }) => Boolean(published),
    send: async (now) =>
      saysDone(
        await runOperation<PublishSiteSelectionMutation>(mutation, {
          id: seen.db_id,
          province_id: now.city?.db_id ?? 0,
          district_id: now.district?.db_id ?? 0,
          ward_id: now.ward?.db_id ?? 0,
          street_no: now.street_no ?? '',
          street_name: now.street_name ?? '',
        }),
      ) && { ...now, published: true },
    news: siteNews,
  });
