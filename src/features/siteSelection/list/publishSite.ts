import { graphql } from 'relay-runtime';

import type { PublishSiteSelectionMutation } from '@/__generated__/PublishSiteSelectionMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { beforeSending } from '@/data/NoAnswerError';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';

import { getSiteSelectionGetById } from '../siteById';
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

/** Publishes a site as it is now. False if somebody was faster. */
export async function publishSite({ db_id }: SiteSelection) {
  const site = await getSiteSelectionGetById(db_id).catch(beforeSending);
  if (!site) throw new ServiceError('Không tìm thấy mặt bằng này');
  if (site.published) return false;
  const variables = {
    id: db_id,
    province_id: site.city?.db_id ?? 0,
    district_id: site.district?.db_id ?? 0,
    ward_id: site.ward?.db_id ?? 0,
    street_no: site.street_no ?? '',
    street_name: site.street_name ?? '',
  };
  return sendOnce({
    name: `publish site ${db_id}`,
    findDone: async () => (await getSiteSelectionGetById(db_id))?.published || null,
    send: async () => {
      const answer = await runOperation<PublishSiteSelectionMutation>(mutation, variables);
      if (!answer.publishSiteSelection) throw new ServiceError();
      return true;
    },
  });
}
