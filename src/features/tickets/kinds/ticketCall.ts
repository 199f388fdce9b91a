import { graphql, type GraphQLTaggedNode, type OperationType } from 'relay-runtime';

import { runOperation } from '@/data/graphql/runOperation';
import { ServiceError } from '@/data/ServiceError';
import type { UploadFile } from '@/platform/UploadFile';

graphql`
  fragment CreatedTicket on StoreMaintenanceRequest {
    db_id
    code
    description
    store {
      name
      address
    }
    images
    created_at
  }
`;

graphql`
  fragment HandledTicket on StoreMaintenanceRequest {
    status
    user {
      name
    }
    created_at
  }
`;

/** A mutation of one ticket: resolves with what the service answers under its one root field. */
export const ticketCall =
  <Operation extends OperationType>(mutation: GraphQLTaggedNode) =>
  async (variables: Operation['variables'], photos?: readonly UploadFile[]) => {
    const answer = await runOperation<Operation>(mutation, variables, photos);
    const [ticket] = Object.values(answer as object) as Operation['response'][keyof Operation['response']][];
    if (ticket == null) throw new ServiceError();
    return ticket;
  };
