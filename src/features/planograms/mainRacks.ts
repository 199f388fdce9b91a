import { graphql } from 'relay-runtime';

import type { MarkAsDoneStoreQualityControlRackMutation } from '@/__generated__/MarkAsDoneStoreQualityControlRackMutation.graphql';
import type { PogListFragmentRefetchQuery } from '@/__generated__/PogListFragmentRefetchQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { saysDone } from '@/data/once/saysDone';

import type { RackService } from './Rack';

const query = graphql`
  query PogListFragmentRefetchQuery($page: Int, $limit: Int, $store_id: Int!) {
    storeQualityControlRack(store_id: $store_id, limit: $limit, page: $page) {
      db_id
      code
      file_name
      file
      updated_at
      tracking {
        id
        user {
          employee_id
        }
      }
    }
  }
`;

const mutation = graphql`
  mutation MarkAsDoneStoreQualityControlRackMutation($store_id: Int!, $rack_list: [Int]) {
    markAsDoneStoreQualityControlRack(store_id: $store_id, rack_list: $rack_list)
  }
`;

/** The racks as the main service knows them, by their ids. */
export const mainRacks: RackService<number> = {
  async loadPage({ db_id: store_id }, page) {
    const answer = await runOperation<PogListFragmentRefetchQuery>(query, { ...page, store_id });
    return (
      answer.storeQualityControlRack?.map(
        (rack) =>
          rack && {
            key: rack.db_id,
            code: rack.code,
            fileName: rack.file_name,
            file: rack.file,
            updatedAt: rack.updated_at,
            isChecked: rack.tracking != null,
            checkedBy: rack.tracking?.user?.employee_id,
          },
      ) ?? []
    );
  },
  async check({ db_id: store_id }, rack_list) {
    const variables = { store_id, rack_list };
    return saysDone(await runOperation<MarkAsDoneStoreQualityControlRackMutation>(mutation, variables));
  },
};
