import { graphql } from 'relay-runtime';

import type { CreateMarketingPOSMMutation } from '@/__generated__/CreateMarketingPOSMMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { isSame } from '@/data/once/isSame';
import { saysDone } from '@/data/once/saysDone';
import { ServiceError } from '@/data/ServiceError';
import type { UploadFile } from '@/platform/UploadFile';

import { materialOf, type CodedPlace } from '../codes/findCodedPlace';
import type { PlaceChange } from '../scan/useScannedPlace';

const mutation = graphql`
  mutation CreateMarketingPOSMMutation($position_id: Int!, $posm_name: String!) {
    createMarketingPOSM(position_id: $position_id, posm_name: $posm_name) {
      db_id
      name
    }
  }
`;

export const HAS_MATERIAL = 'Đã có hình POSM';

/** Gives a place its first material, by name and picture. */
export const createMaterial = (
  position_id: number,
  posm_name: string,
  image: UploadFile,
): PlaceChange<CodedPlace> => ({
  name: `first material of place ${position_id}`,
  content: { posm_name, image },
  watch: ({ position }) => materialOf(position)?.name,
  isDone: ({ position }) => isSame(materialOf(position)?.name, posm_name),
  send: async ({ position }) => {
    if (materialOf(position)) throw new ServiceError(HAS_MATERIAL);
    return saysDone(
      await runOperation<CreateMarketingPOSMMutation>(mutation, { position_id, posm_name }, { image }),
    );
  },
});
