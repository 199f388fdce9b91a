import { graphql } from 'relay-runtime';

import type { RacksPOGQuery } from '@/__generated__/RacksPOGQuery.graphql';
import type { SeenRackPOGMMutation } from '@/__generated__/SeenRackPOGMMutation.graphql';
import { atService } from '@/data/graphql/askGraphql';
import { runOperation } from '@/data/graphql/runOperation';
import { saysDone } from '@/data/once/saysDone';

import type { RackService } from './Rack';

const query = atService(
  'planogram',
  graphql`
    query RacksPOGQuery($page: Int!, $size: Int!, $store_code: String) {
      racks(page: $page, size: $size, store_code: $store_code) {
        rack_code
        currentFile {
          file_name
          file {
            url
          }
        }
        updated_at
        tracking {
          id
          employee {
            employee_id
          }
        }
      }
    }
  `,
);

const mutation = atService(
  'planogram',
  graphql`
    mutation SeenRackPOGMMutation($rack_list: [String!]!, $store_code: String!) {
      seen(rack_list: $rack_list, store_code: $store_code)
    }
  `,
);

/** The racks as the planogram service knows them, by their codes. */
export const planogramRacks: RackService<string> = {
  async loadPage({ code: store_code }, { page, limit: size }) {
    const answer = await runOperation<RacksPOGQuery>(query, { page, size, store_code });
    return (
      answer.racks?.map(
        (rack) =>
          rack && {
            key: rack.rack_code ?? '',
            code: rack.rack_code,
            fileName: rack.currentFile?.file_name,
            file: rack.currentFile?.file?.url,
            updatedAt: rack.updated_at,
            isChecked: rack.tracking != null,
            checkedBy: rack.tracking?.employee?.employee_id,
          },
      ) ?? []
    );
  },
  async check({ code }, rack_list) {
    const variables = { rack_list, store_code: code ?? '' };
    return saysDone(await runOperation<SeenRackPOGMMutation>(mutation, variables));
  },
};
