import { graphql } from 'relay-runtime';

import type {
  CreateErpUserEmailVerifyMutation,
  CreateErpUserEmailVerifyMutation$variables,
} from '@/__generated__/CreateErpUserEmailVerifyMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';

const mutation = graphql`
  mutation CreateErpUserEmailVerifyMutation($department_id: Int!, $email: String) {
    createErpUserEmailVerify(department_id: $department_id, email: $email)
  }
`;

/** Records the department, and sends a one-time code to the address if there is one. */
export const sendEmailCode = (variables: CreateErpUserEmailVerifyMutation$variables) =>
  runOperation<CreateErpUserEmailVerifyMutation>(mutation, variables);
