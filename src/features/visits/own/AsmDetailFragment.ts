import { graphql } from 'relay-runtime';

// Nothing imports this file: the compiler puts its fragment into the documents of those who ask for visits.

// Further pages of a day say no more of how things stand at the store, so that is always asked for from the start.
graphql`
  fragment AsmDetailFragment_query on Query {
    trackAllStore: storeUserWorkingShiftTracking(
      created_at_greater_than: $created_at_greater_than
      created_at_less_than: $created_at_less_than
      limit: $limit
      page: $page
    ) {
      ...VisitEvent @relay(mask: false)
    }
    strackOnStore: storeUserWorkingShiftTracking(
      current: 1
      latitude: $latitude
      longitude: $longitude
      limit: $limit
      page: 1
    ) {
      ...VisitEvent @relay(mask: false)
    }
  }
`;
