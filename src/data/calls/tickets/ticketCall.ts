import type { GraphQLTaggedNode, OperationType } from 'relay-runtime';

import type { UploadFile } from '@/platform/UploadFile';

import { runOperation } from '../../graphql/runOperation';
import { ServiceError } from '../../ServiceError';

/**
 * A mutation of one ticket: resolves with what the service answers under its one root field. `Given` names what it must
 * take: a variable that a document doesn't declare would never be sent.
 */
export const ticketCall =
  <Operation extends OperationType, Given extends keyof Operation['variables'] = never>(
    mutation: GraphQLTaggedNode,
  ) =>
  async (variables: Operation['variables'] & Record<Given, unknown>, photos?: readonly UploadFile[]) => {
    const answer = await runOperation<Operation>(mutation, variables, photos);
    const [ticket] = Object.values(answer as object) as Operation['response'][keyof Operation['response']][];
    if (ticket == null) throw new ServiceError();
    return ticket;
  };
