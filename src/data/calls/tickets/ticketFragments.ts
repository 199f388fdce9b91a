import { graphql } from 'relay-runtime';

// Nothing imports this file: the compiler puts its fragments into the documents beside it.

/** What a card of the ticket lists shows, and what tells an employee's own ticket from another's. */
graphql`
  fragment RequestTicketRow on StoreMaintenanceRequest {
    db_id
    code
    status
    need_completed_at
    images
    store {
      db_id
      code
    }
    user {
      db_id
      name
    }
    storeMaintenanceCategory {
      db_id
      name
    }
    created_at
    description
  }
`;

/** What has happened to a ticket, or how it was rated. */
graphql`
  fragment RequestTicketStep on StoreMaintenanceTracking {
    db_status
    status
    created_at
    images
    user {
      db_id
      name
      avatar
    }
    rate
    description
  }
`;

/** What the detail screens and the dialogs over them show and change. */
graphql`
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
      db_id
      name
      avatar
    }
    store {
      db_id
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
    storeMaintenanceFeedback {
      ...RequestTicketStep @relay(mask: false)
    }
    storeMaintenanceTrackings {
      ...RequestTicketStep @relay(mask: false)
    }
  }
`;

/** What a store reports as out of stock: only such a ticket has products. */
graphql`
  fragment MissingProducts on StoreMaintenanceRequest {
    storeMaintenanceItems {
      sku
      name
      unit
      min
      max
      quantity
      description
    }
  }
`;

graphql`
  fragment CreatedTicket on StoreMaintenanceRequest {
    db_id
    code
    description
    store {
      name
      address
    }
    images
    created_at
  }
`;

graphql`
  fragment HandledTicket on StoreMaintenanceRequest {
    status
    user {
      name
    }
    created_at
  }
`;

graphql`
  fragment EditedTicket on StoreMaintenanceRequest {
    storeMaintenanceCategory {
      name
      db_id
    }
  }
`;
