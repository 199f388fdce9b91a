import { graphql } from 'relay-runtime';

// Nothing imports this file: the compiler puts its fragment into the documents of those who ask for near-date stock.

graphql`
  fragment NearDateItem on StoreNearDateItem {
    id
    db_id
    check_time
    quantity
    expired_date
    batch_number
    productVariant {
      db_id
      sku
      unit
      product {
        name
        images
      }
    }
  }
`;
