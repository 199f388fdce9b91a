import { useState } from 'react';
import { graphql } from 'relay-runtime';

import type { HomeScreenPermissionQuery } from '@/__generated__/HomeScreenPermissionQuery.graphql';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { runOperation } from '@/data/graphql/runOperation';
import type { MenuHomeEntry } from '@/store/home/menuHomeSlice';
import { useAppSelector } from '@/store/hooks';

import { MENU_OUTSIDER, MENUS_HOME } from './menusHome';
import { ASKED_PERMISSIONS, catalogueRow, isOffered, ROW_LENGTH } from './permissions';
import { useOffer } from './useOffer';

/** Features that were favourites once and have no place on home any more. */
const FORMER_FAVOURITES = [7, 31];

const entries = MENUS_HOME.flatMap(({ data }) => data);
/** The phone keeps a favourite as it was offered when it was chosen, perhaps by an older release. */
const asOfferedNow = (kept: MenuHomeEntry) => entries.find(({ type }) => type === kept.type) ?? kept;

const nothingKnown = Array<null>(ROW_LENGTH).fill(null);

/** The employee's favourites, and what else they may use. */
export function useHomeCatalogue() {
  const isOutsider = useAppSelector((state) => state.user.is_outsider === 1);
  const stored = useAppSelector((state) => state.menuHome.data);
  const [hasEdited, setHasEdited] = useState(false);

  const { arranged, mayUse, error, load, reload } = useOffer(() =>
    runOperation<HomeScreenPermissionQuery>(query, { permissions: ASKED_PERMISSIONS }),
  );

  const isFixed = isOutsider && !hasEdited;
  const menuFavorites = stored.filter(({ type }) => !FORMER_FAVOURITES.includes(type)).map(asOfferedNow);
  const orPlace = (entry: MenuHomeEntry) => (mayUse(entry) ? entry : null);
  const row = arranged ? catalogueRow(arranged, menuFavorites).map(orPlace) : nothingKnown;

  return {
    catalogue: {
      menuFavorites,
      /** Those of them that may be used. Null keeps the place of a feature that can't be, or isn't known yet. */
      favourites: menuFavorites.filter((entry) => !arranged || isOffered(entry, arranged)).map(orPlace),
      menus: isFixed ? [MENU_OUTSIDER] : row,
      /** The permissions could not be had, and so perhaps not all features are offered. */
      hasFailed: Boolean(error) && !isAlreadyShown(error),
      onUpdateFavoriteMenus: () => {
        setHasEdited(true);
        void load();
      },
    },
    /** `isAsked` for: whoever pulled the page down expects to see what is new. */
    loadCatalogue: async (isAsked: boolean) => {
      if (!isFixed) await (isAsked ? reload() : load());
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
