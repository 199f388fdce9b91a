import { graphql } from 'relay-runtime';

import type { CreateSiteMutation } from '@/__generated__/CreateSiteMutation.graphql';
import type { EditSiteMutation } from '@/__generated__/EditSiteMutation.graphql';
import type { SiteSelectionQuery } from '@/__generated__/SiteSelectionQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import type { SentFile } from '@/data/multipart';
import { beforeSending } from '@/data/NoAnswerError';
import { ServiceError } from '@/data/ServiceError';
import { useCreateOnce } from '@/navigation/useCreateOnce';

import { siteSelectionQuery, type SiteSelection } from '../list/siteSelectionQuery';
import { getSiteSelectionGetById, PUBLISHED, type WholeSite } from '../siteById';
import { formOf, type SiteContent, type SiteForm } from './SiteForm';

const createMutation = graphql`
  mutation CreateSiteMutation(
    $province_id: Int!
    $district_id: Int!
    $ward_id: Int!
    $street_no: String!
    $street_name: String!
    $lat: Float!
    $lng: Float!
    $width: Float!
    $length: Float!
    $rental_area: Float!
    $owner_name: String!
    $owner_phone: String!
    $cluster_type: [String]!
    $rental_price: Float!
    $include_vat: String!
    $store_type: String!
  ) {
    createSiteSelection(
      province_id: $province_id
      district_id: $district_id
      ward_id: $ward_id
      street_no: $street_no
      street_name: $street_name
      lat: $lat
      lng: $lng
      width: $width
      length: $length
      rental_area: $rental_area
      owner_name: $owner_name
      owner_phone: $owner_phone
      cluster_type: $cluster_type
      rental_price: $rental_price
      include_vat: $include_vat
      store_type: $store_type
    ) {
      db_id
    }
  }
`;

const editMutation = graphql`
  mutation EditSiteMutation(
    $id: Int!
    $province_id: Int!
    $district_id: Int!
    $ward_id: Int!
    $street_no: String!
    $street_name: String!
    $lat: Float!
    $lng: Float!
    $width: Float!
    $length: Float!
    $rental_area: Float!
    $owner_name: String!
    $owner_phone: String!
    $cluster_type: [String]!
    $store_type: String!
    $include_vat: String!
    $rental_price: Float!
  ) {
    editSiteSelection(
      id: $id
      province_id: $province_id
      district_id: $district_id
      ward_id: $ward_id
      street_no: $street_no
      street_name: $street_name
      lat: $lat
      lng: $lng
      width: $width
      length: $length
      rental_area: $rental_area
      owner_name: $owner_name
      owner_phone: $owner_phone
      cluster_type: $cluster_type
      store_type: $store_type
      include_vat: $include_vat
      rental_price: $rental_price
    ) {
      db_id
    }
  }
`;

interface NewSite {
  content: SiteContent;
  images: readonly SentFile[];
}

/** Adds the site of one form, once, however often it is sent. */
export const useSiteCreation = () =>
  useCreateOnce<NewSite, Pick<SiteSelection, 'db_id'> & Partial<SiteSelection>>({
    name: 'site selection',
    what: 'mặt bằng',
    idOf: ({ db_id }) => db_id,
    loadPage: async (place, { content }) => {
      const asked = { ...place, ward_id: content.ward_id };
      return (await runOperation<SiteSelectionQuery>(siteSelectionQuery, asked)).siteSelection ?? [];
    },
    isOwn: ({ street_no, street_name }, { content }) =>
      street_no === content.street_no && street_name === content.street_name,
    send: async ({ content, images }) => {
      const answer = await runOperation<CreateSiteMutation>(createMutation, content, images);
      if (!answer.createSiteSelection) throw new ServiceError();
      return answer.createSiteSelection;
    },
  });

/** Whether a site is as it was to be: the answer to an edit may have got lost. */
function isSaved({ city, district, ward, ...facts }: WholeSite, content: SiteContent) {
  const site = { ...facts, province_id: city?.db_id, district_id: district?.db_id, ward_id: ward?.db_id };
  return (Object.keys(content) as (keyof SiteContent)[]).every(
    (field) => String(site[field]) === String(content[field]),
  );
}

/**
 * Replaces what is known of a site. If a colleague was faster, nothing is sent, and the answer is the site as it is now.
 */
export async function editSite(id: number, content: SiteContent, known: SiteForm) {
  const now = await getSiteSelectionGetById(id).catch(beforeSending);
  if (!now) throw new ServiceError('Không tìm thấy mặt bằng này');
  if (isSaved(now, content)) return null;
  if (now.published) throw new ServiceError(PUBLISHED);
  const form = formOf(now);
  if (JSON.stringify(form) !== JSON.stringify(known)) return form;
  const { editSiteSelection } = await runOperation<EditSiteMutation>(editMutation, { id, ...content });
  if (!editSiteSelection) throw new ServiceError();
  return null;
}
