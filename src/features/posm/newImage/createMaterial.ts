import { graphql } from 'relay-runtime';

import type { CreateMarketingPOSMMutation } from '@/__generated__/CreateMarketingPOSMMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import type { UploadFile } from '@/platform/UploadFile';

import type { CodedPlace } from '../codes/findCodedPlace';
import { changeOnce } from '../shared/changeOnce';

const mutation = graphql`
  mutation CreateMarketingPOSMMutation($position_id: Int!, $posm_name: String!) {
    createMarketingPOSM(position_id: $position_id, posm_name: $posm_name) {
      db_id
      name
    }
  }
`;

const materialOf = ({ position: { latestMarketingPOSM, marketingPOSM } }: CodedPlace) =>
  latestMarketingPOSM ?? marketingPOSM;

/** Gives a place its first material, by name and picture. */
export const createMaterial = (
  { position: { db_id } }: CodedPlace,
  posm_name: string,
  image: UploadFile,
  lookUp: () => Promise<CodedPlace>,
) =>
  changeOnce({
    name: `first material of ${db_id}: ${posm_name}`,
    lookUp,
    isAsSeen: (now) => !materialOf(now),
    isDone: (now) => materialOf(now)?.name === posm_name,
    send: () =>
      runOperation<CreateMarketingPOSMMutation>(mutation, { position_id: db_id, posm_name }, { image }),
  });
