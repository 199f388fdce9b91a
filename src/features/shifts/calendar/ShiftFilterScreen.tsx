import { graphql } from 'relay-runtime';

import { ShiftStatusFilter } from '../shared/ShiftStatusFilter';

const query = graphql`
  query FilterCheckinWorkingShiftScreenQuery {
    storeUserWorkingShiftStatus {
      id
      value
      label
    }
  }
`;

export const ShiftFilterScreen = () => <ShiftStatusFilter query={query} />;
