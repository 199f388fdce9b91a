import { graphql, type GraphQLTaggedNode } from 'relay-runtime';

import type { SearchAllDriverScreenQuery } from '@/__generated__/SearchAllDriverScreenQuery.graphql';
import { useWholeQuery } from '@/components/lists/useWholeQuery';
import type { RowOf } from '@/store/kit/RowOf';

graphql`
  fragment DriverFields on AppErpUser {
    id
    db_id
    name
    position
    avatar
    license_plate_number
  }
`;

/** Who can carry a slip's goods. A slip tells less of its driver than a search does. */
export type Driver = Partial<RowOf<SearchAllDriverScreenQuery, 'appUser'>>;

/** The pause after which a typed text is searched for. */
export const DRIVER_SEARCH_DELAY = 100;

/** The drivers whose plate holds the text, if it begins with a digit, or else whose name does. */
export const useDriverSearch = (query: GraphQLTaggedNode, text: string) =>
  useWholeQuery<SearchAllDriverScreenQuery>(
    query,
    /^\d/.test(text) ? { license_plate_number_like: text } : { name_like: text },
    { skip: !text },
  );
