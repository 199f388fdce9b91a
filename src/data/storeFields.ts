import { graphql } from 'relay-runtime';

// Nothing imports this file: the compiler puts the fragments into the documents of those who ask for stores.

/** A store that is only searched for, with those who lead it. */
graphql`
  fragment FoundStore on Store {
    name
    code
    db_id
    areaManagers {
      db_id
      name
      email
      employee_id
    }
    storeManagers {
      db_id
      name
      email
      employee_id
    }
  }
`;

/** What the app knows of the store that somebody works in, or may choose. */
graphql`
  fragment StoreFields on Store {
    ...FoundStore @relay(mask: false)
    id
    address
    ward
    district
    province
    latitude
    longitude
    status
    open_time
    close_time
    priority
    covidLevel {
      db_id
      name
      rank
      color
      description
      content
    }
  }
`;
