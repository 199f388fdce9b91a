import type { GraphQLTaggedNode, OperationType } from 'relay-runtime';

import type { UploadFile } from '@/platform/UploadFile';

import { runOperation } from './runOperation';

/** An operation as a function of its variables, and of photos where it takes them. */
export const operation =
  <Operation extends OperationType>(document: GraphQLTaggedNode) =>
  (variables: Operation['variables'], photos?: readonly UploadFile[]) =>
    runOperation<Operation>(document, variables, photos);
