import type { OnlyAppPermissionQuery } from '@/__generated__/OnlyAppPermissionQuery.graphql';

import { useGraphQuery } from '../graphql/useGraphQuery';
import { askedPermission, isHeld, permissionQuery, type PermissionKind } from './holdsPermission';
import { useAskAgain } from './useAskAgain';

/**
 * Whether the employee holds the permission of this name: `const mayCreate = usePermission('createSite')`.
 * It is false until the service has said yes. Without an answer, it asks again by itself.
 */
export function usePermission(name: string, kind: PermissionKind = 'action'): boolean {
  const query = useGraphQuery<OnlyAppPermissionQuery>(permissionQuery, askedPermission(name, kind), {
    knownFirst: true,
  });
  useAskAgain(query);
  return isHeld(name, query.data);
}
