import { graphql } from 'relay-runtime';

// Nothing imports this file: the compiler puts its fragments into the queries of each kind of check.

/** What a card of finished checks shows. */
graphql`
  fragment StoreCheckRow on StoreQualityControl {
    db_id
    code
    start_time
    end_time
    user {
      name
      avatar
      position
    }
    correct_item_quantity
    disabled_item_quantity
    store {
      code
    }
    item_quantity
    description
  }
`;

/** What is recorded of one. */
graphql`
  fragment StoreCheckDetail on StoreQualityControl {
    db_id
    description
    storeQualityControlCheckQuestions {
      db_id
      status
      db_status
      description
      check_point
      question
      storeQualityControlQuestion {
        name
        point
        storeQualityControlCategory {
          name
        }
      }
    }
    storeQualityControlCheckRacks {
      db_status
      file_name
      file
    }
  }
`;
