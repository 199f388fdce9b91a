import { graphql } from 'relay-runtime';

import type { CreateSiteMutation } from '@/__generated__/CreateSiteMutation.graphql';
import type { EditSiteMutation } from '@/__generated__/EditSiteMutation.graphql';
import type { SiteSelectionQuery } from '@/__generated__/SiteSelectionQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import type { SentFile } from '@/data/multipart';
import { agrees } from '@/data/once/agrees';
import { changeOnce } from '@/data/once/changeOnce';
import { isSame } from '@/data/once/isSame';
import { saysDone } from '@/data/once/saysDone';
import { ServiceError } from '@/data/ServiceError';
import { useCreateOnce } from '@/navigation/useCreateOnce';

import { siteSelectionQuery, type SiteSelection } from '../list/siteSelectionQuery';
import { getSiteSelectionGetById, PUBLISHED, type WholeSite } from '../siteById';
import { siteNews } from '../siteNews';
import { formOf, type SiteContent } from './SiteForm';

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

const contentOf = ({ city, district, ward, ...site }: WholeSite) => ({
  ...site,
  province_id: city?.db_id,
  district_id: district?.db_id,
  ward_id: ward?.db_id,
});

/** Adds the site of one form, once, however often it is sent. */
export const useSiteCreation = () =>
  useCreateOnce<NewSite, Pick<SiteSelection, 'db_id'>>({
    name: 'site selection',
    what: 'mặt bằng',
    idOf: ({ db_id }) => db_id,
    loadPage: async ({ page }, { content }) => {
      const asked = { page, ward_id: content.ward_id };
      return (await runOperation<SiteSelectionQuery>(siteSelectionQuery, asked)).siteSelection ?? [];
    },
    isOwn: async ({ db_id }, { content }) => {
      const site = await getSiteSelectionGetById(db_id);
      return site != null && agrees(contentOf(site), content);
    },
    news: siteNews,
    send: async ({ content, images }) => {
      const answer = await runOperation<CreateSiteMutation>(createMutation, content, images);
      if (!answer.createSiteSelection) throw new ServiceError();
      return answer.createSiteSelection;
    },
  });

/** Replaces what is known of a site. */
export const editSite = (seen: WholeSite, content: SiteContent) =>
  changeOnce<WholeSite, WholeSite, true>({
    name: `change of site ${seen.db_id}`,
    content,
    look: () => getSiteSelectionGetById(seen.db_id),
    seen,
    watch: (site) => [Boolean(site.published), formOf(site)],
    movedOn: ({ published }) =>
      published
        ? PUBLISHED
        : 'Thông tin mặt bằng này vừa được sửa ở nơi khác. Vui lòng xem lại trước khi lưu.',
    isDone: (now) => isSame(contentOf(now), content),
    send: async () =>
      saysDone(await runOperation<EditSiteMutation>(editMutation, { id: seen.db_id, ...content })),
    news: siteNews,
  });
