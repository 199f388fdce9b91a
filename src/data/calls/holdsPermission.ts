import { graphql } from 'relay-runtime';

import type { OnlyAppPermissionQuery } from '@/__generated__/OnlyAppPermissionQuery.graphql';

import { runOperation } from '../graphql/runOperation';

const query = graphql`
  query OnlyAppPermissionQuery($permissions: [ApiPermissionInput!]!) {
    apiPermission(permissions: $permissions) {
      id
      name
      type
      resource_id
    }
  }
`;

/** Whether the employee may do what the action of this name does. */
export async function holdsPermission(name: string): Promise<boolean> {
  const permissions = [{ name, type: 1 }];
  const { apiPermission } = await runOperation<OnlyAppPermissionQuery>(query, { permissions });
  return apiPermission?.some((permission) => permission?.name === name) ?? false;
}
