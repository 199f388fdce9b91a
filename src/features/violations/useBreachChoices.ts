import { graphql } from 'relay-runtime';

import type { breachPatrolQuery as BreachPatrolQuery } from '@/__generated__/breachPatrolQuery.graphql';
import type { BreachPlaceQuery } from '@/__generated__/BreachPlaceQuery.graphql';
import type { breachTypeQuery as BreachTypeQuery } from '@/__generated__/breachTypeQuery.graphql';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';

const typeQuery = graphql`
  query breachTypeQuery {
    breachTypeQuery {
      label
      value
    }
  }
`;

const patrolQuery = graphql`
  query breachPatrolQuery {
    breachPatrolQuery {
      label
      value
    }
  }
`;

const placeQuery = graphql`
  query BreachPlaceQuery($store_id: Int) {
    breachPlaceQuery(store_id: $store_id) {
      label
      value
    }
  }
`;

/** An answer to one of the form's questions: `value` is what is sent. */
export interface BreachChoice {
  readonly label: string;
  readonly value: number;
}

const valueOf = ({ value }: BreachChoice) => value;

/** What the form about a violation offers to choose from. */
export function useBreachChoices(store_id: number | undefined) {
  const types = useGraphQuery<BreachTypeQuery>(typeQuery, {});
  const patrols = useGraphQuery<BreachPatrolQuery>(patrolQuery, {});
  const places = useGraphQuery<BreachPlaceQuery>(placeQuery, { store_id });
  return {
    types: listOfQuery<BreachChoice>(types, types.data?.breachTypeQuery, valueOf),
    patrols: listOfQuery<BreachChoice>(patrols, patrols.data?.breachPatrolQuery, valueOf),
    places: listOfQuery<BreachChoice>(places, places.data?.breachPlaceQuery, valueOf),
  };
}
