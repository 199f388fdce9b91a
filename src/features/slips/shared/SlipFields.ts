import { graphql } from 'relay-runtime';

// Nothing imports this file: the compiler puts its fragment into the documents of those who ask for slips.

graphql`
  fragment SlipFields on WarehouseReceiveTransferTracking {
    db_id
    db_status
    status
    reported
    code
    apiPermissions
    childrenWarehouseReceiveTransferTrackings {
      db_id
      store {
        db_id
        name
        code
        province
        district
      }
      quantity
      large_plastic_quantity
      small_plastic_quantity
      description
      db_status
      status
      apiPermissions
      created_at
    }
    user {
      db_id
      name
      avatar
      license_plate_number
    }
    shipper {
      db_id
      name
      avatar
      license_plate_number
    }
    created_at
  }
`;
