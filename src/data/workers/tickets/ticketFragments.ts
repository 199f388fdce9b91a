import { graphql } from 'relay-runtime';

/** What a card of the ticket lists shows. */
export const requestTicketRow = graphql`
  fragment RequestTicketRow on StoreMaintenanceRequest {
    db_id
    code
    status
    need_completed_at
    images
    store {
      code
    }
    user {
      name
    }
    storeMaintenanceCategory {
      name
    }
    created_at
    description
  }
`;

/** What the detail screens and the dialogs over them show and change. */
export const requestTicketDetail = graphql`
  fragment RequestTicketDetail on StoreMaintenanceRequest {
    db_id
    code
    status
    db_status
    apiPermissions
    feedbacked
    description
    note
    images
    priority
    priority_label
    posm_position
    created_at
    need_completed_at
    promise_time
    total_price
    user {
      name
      avatar
    }
    store {
      code
      address
      district
    }
    storeMaintenanceCategory {
      db_id
      name
    }
    storeMaintenanceContractor {
      name
    }
    storeMaintenanceInventories {
      name
      quantity
    }
    storeMaintenanceItems {
      sku
      name
      unit
      min
      max
      quantity
      description
    }
    storeMaintenanceFeedback {
      db_status
      status
      created_at
      images
      user {
        name
        avatar
      }
      rate
      description
    }
    storeMaintenanceTrackings {
      db_status
      status
      created_at
      images
      user {
        name
        avatar
      }
      rate
      description
    }
  }
`;
