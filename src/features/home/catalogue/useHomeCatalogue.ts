import { useEffect, useEffectEvent, useState } from 'react';
import { graphql } from 'relay-runtime';

import type { HomeScreenPermissionQuery } from '@/__generated__/HomeScreenPermissionQuery.graphql';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { CouchDBUserContext } from '@/store/user/userSlice';

import { MENU_OUTSIDER } from './menusHome';
import { ASKED_PERMISSIONS, catalogueRow } from './permissions';

/** Features that were favourites once and have no place on home any more. */
const FORMER_FAVOURITES = [7, 31];

/** The employee's favourites, and what else they may use. */
export function useHomeCatalogue() {
  const isOutsider = useAppSelector((state) => state.user.is_outsider === 1);
  const stored = useAppSelector((state) => state.menuHome.data);
  const [hasEdited, setHasEdited] = useState(false);
  const dispatch = useAppDispatch();

  const isFixed = isOutsider && !hasEdited;
  const { data, error, isLoading, reload } = useGraphQuery<HomeScreenPermissionQuery>(
    query,
    { permissions: ASKED_PERMISSIONS },
    { force: true, skip: isFixed },
  );

  const account = data?.couchDBUserContext;
  const saveAccount = useEffectEvent(() => dispatch(actions.saveCouchDbUser(account as CouchDBUserContext)));
  useEffect(() => {
    if (account) saveAccount();
  }, [account]);

  const menuFavorites = stored.filter(({ type }) => !FORMER_FAVOURITES.includes(type));
  return {
    menuFavorites,
    menus: isFixed ? [MENU_OUTSIDER] : catalogueRow(data?.apiPermission, menuFavorites),
    /** Given when the permissions could not be had, and so only a part of the features is offered. */
    onRetry: error && !isLoading && !isAlreadyShown(error) ? reload : undefined,
    onUpdateFavoriteMenus: () => {
      setHasEdited(true);
      reload();
    },
  };
}

const query = graphql`
  query HomeScreenPermissionQuery($permissions: [ApiPermissionInput!]!) {
    apiPermission(permissions: $permissions) {
      id
      name
      type
      resource_id
    }
    couchDBUserContext {
      host
      port
      username
      roles
      token
    }
  }
`;
