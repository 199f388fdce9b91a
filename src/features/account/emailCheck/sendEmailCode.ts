import { graphql } from 'relay-runtime';

import type {
  CreateErpUserEmailVerifyMutation,
  CreateErpUserEmailVerifyMutation$variables,
} from '@/__generated__/CreateErpUserEmailVerifyMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { hasRun } from '@/data/once/hasRun';
import { ServiceError } from '@/data/ServiceError';

const mutation = graphql`
  mutation CreateErpUserEmailVerifyMutation($department_id: Int!, $email: String) {
    createErpUserEmailVerify(department_id: $department_id, email: $email)
  }
`;

/** Records the department, and sends a one-time code to the address if there is one. */
export async function sendEmailCode(variables: CreateErpUserEmailVerifyMutation$variables) {
  const answer = await runOperation<CreateErpUserEmailVerifyMutation>(mutation, variables);
  if (!hasRun(answer)) throw new ServiceError();
}
