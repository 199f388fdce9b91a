import { useEffect, useEffectEvent } from 'react';

import type { OnlyAppPermissionQuery } from '@/__generated__/OnlyAppPermissionQuery.graphql';

import { isAlreadyShown } from '../AlreadyShownError';
import { useGraphQuery } from '../graphql/useGraphQuery';
import { askedPermission, isHeld, permissionQuery, type PermissionKind } from './holdsPermission';

const ASK_AGAIN_AFTER = 5000;

/**
 * Whether the employee holds the permission of this name: `const mayCreate = usePermission('createSite')`.
 * It is false until the service has said yes. Without an answer, it asks again by itself.
 */
export function usePermission(name: string, kind: PermissionKind = 'action'): boolean {
  const { data, error, reload } = useGraphQuery<OnlyAppPermissionQuery>(
    permissionQuery,
    askedPermission(name, kind),
    { knownFirst: true },
  );
  const askAgain = useEffectEvent(reload);
  useEffect(() => {
    if (!error || isAlreadyShown(error)) return;
    const timer = setTimeout(askAgain, ASK_AGAIN_AFTER);
    return () => clearTimeout(timer);
  }, [error]);
  return isHeld(name, data);
}
