import { graphql } from 'relay-runtime';

import type { OnlyAppPermissionQuery } from '@/__generated__/OnlyAppPermissionQuery.graphql';

import { runOperation } from '../graphql/runOperation';

export const permissionQuery = graphql`
  query OnlyAppPermissionQuery($permissions: [ApiPermissionInput!]!) {
    apiPermission(permissions: $permissions) {
      id
      name
      type
      resource_id
    }
  }
`;

/** The service knows what opens a feature apart from what is done in it. */
const kinds = { feature: 0, action: 1 };
export type PermissionKind = keyof typeof kinds;

export const askedPermission = (name: string, kind: PermissionKind = 'action') => ({
  permissions: [{ name, type: kinds[kind] }],
});

interface Granted {
  readonly apiPermission?: readonly ({ readonly name?: string | null } | null | undefined)[] | null;
}

export const isHeld = (name: string, answer?: Granted) =>
  answer?.apiPermission?.some((permission) => permission?.name === name) ?? false;

/** Whether the employee may do what the action of this name does. */
export const holdsPermission = async (name: string) =>
  isHeld(name, await runOperation<OnlyAppPermissionQuery>(permissionQuery, askedPermission(name)));
