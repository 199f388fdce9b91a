/*
 * Joins the referral REST routes and the store site queries into one feature, and adds a search
 * over the fixed list of areas.
 */
import { defineFeature } from '../../defineFeature';
import { areas } from './areas';
import { referralAnswers } from './referralAnswers';
import { storeSiteAnswers } from './storeSites';

interface AreaSearch {
  type?: number | null;
  parent_id?: number | null;
  name_like?: string | null;
}

/** Premises for new stores: what employees propose, and where these are. */
export default defineFeature((world) => ({
  rest: referralAnswers(world),
  query: {
    ...storeSiteAnswers(world),
    // Conditions left out match everything. The name may match anywhere and in either case;
    // provinces are found by type 0.
    area: ({ type, parent_id, name_like }: AreaSearch) =>
      areas.filter(
        (area) =>
          (type == null || area.type === type) &&
          (parent_id == null || area.parent_id === parent_id) &&
          area.name.toLowerCase().includes((name_like ?? '').toLowerCase()),
      ),
  },
}));
