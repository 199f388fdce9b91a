/*
 * Sends a new competitor's store and makes sure that a repeated sending doesn't record it twice.
 * useCreateOnce gets the parts for this: how to send, how to load a page of recorded stores, and
 * how to tell whether one of them is the form's own.
 */
import { graphql } from 'relay-runtime';

import type { competitorStoreOpenNewQuery } from '@/__generated__/competitorStoreOpenNewQuery.graphql';
import type {
  createCompetitorStoreOpenNewMutation,
  createCompetitorStoreOpenNewMutation$variables as StoreContent,
} from '@/__generated__/createCompetitorStoreOpenNewMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import type { SentFile } from '@/data/multipart';
import { agrees } from '@/data/once/agrees';
import type { News } from '@/data/once/newsOf';
import { ServiceError } from '@/data/ServiceError';
import { useCreateOnce } from '@/navigation/useCreateOnce';

import { competitorStoreQuery, type CompetitorStore } from './competitorStoreQuery';

const mutation = graphql`
  mutation createCompetitorStoreOpenNewMutation(
    $competitor_id: Int!
    $address: String!
    $opened_at: String
    $latitude: Float!
    $longitude: Float!
    $province_id: Int
    $district_id: Int
    $ward_id: Int
    $description: String
  ) {
    createCompetitorStoreOpenNew(
      address: $address
      competitor_id: $competitor_id
      description: $description
      district_id: $district_id
      latitude: $latitude
      longitude: $longitude
      opened_at: $opened_at
      province_id: $province_id
      ward_id: $ward_id
    ) {
      db_id
    }
  }
`;

/**
 * content is passed as the mutation's variables as it stands; the images go beside it as files.
 */
interface NewStore {
  content: StoreContent;
  images: readonly SentFile[];
}

/** An empty text keeps the place of a missing one. */
const countPhotos = (images?: readonly unknown[] | null) => images?.filter(Boolean).length;

/** Records the store of one form, once, however often it is sent. */
export const useCompetitorStoreCreation = (news: Pick<News<never>, 'tell'>) =>
  useCreateOnce<NewStore, Pick<CompetitorStore, 'db_id'> & Partial<CompetitorStore>>({
    name: 'competitor store',
    what: 'cửa hàng',
    idOf: ({ db_id }) => db_id,
    // A null list counts as an empty page.
    loadPage: async (place) => {
      const answer = await runOperation<competitorStoreOpenNewQuery>(competitorStoreQuery, place);
      return answer.competitorStoreOpenNew ?? [];
    },
    // Address, opening day, description, competitor and the number of photos must all agree.
    // Photos are compared by number alone, without empty entries: two sent files match a store
    // with two images, whatever these are called.
    isOwn: (store, { content: { address, opened_at, description, competitor_id }, images }) =>
      agrees(store, { address, opened_at, description, competitor: { db_id: competitor_id } }) &&
      agrees(countPhotos(store.images), countPhotos(images)),
    news,
    // An answer without the new store is an error, even where the request itself went through;
    // otherwise the form would report a success without a db_id.
    send: async ({ content, images }) => {
      const answer = await runOperation<createCompetitorStoreOpenNewMutation>(mutation, content, images);
      if (!answer.createCompetitorStoreOpenNew) throw new ServiceError();
      return answer.createCompetitorStoreOpenNew;
    },
  });
