import { graphql } from 'relay-runtime';

// Nothing imports this file: the compiler puts its fragments into the documents of those who ask for leave requests.

graphql`
  fragment LeaveFields on StoreDateOffRequest {
    db_id
    status
    db_status
    start_date_off
    end_date_off
    total_day_off
    description
    paid_day
    annual_leave_day
    verified_at
    db_verify_status
    images
    storeDateOffType {
      db_id
      name
    }
    user {
      name
      position
      avatar
    }
    emergency_phone
    personInCharge {
      name
    }
    store {
      code
    }
    apiPermissions
  }
`;

graphql`
  fragment ManagedLeaveFields on StoreDateOffRequest {
    ...LeaveFields @relay(mask: false)
    user {
      gender
    }
  }
`;
