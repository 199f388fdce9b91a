/*
 * Gives the shared shift status filter the query for its choices, each with an id, a value and a
 * label.
 */
import { graphql } from 'relay-runtime';

import { ShiftStatusFilter } from '@/features/shifts/shared/ShiftStatusFilter';

const query = graphql`
  query FilterWorkingShiftScreenQuery {
    storeUserWorkingShiftStatus {
      id
      value
      label
    }
  }
`;

export const AttendanceFilterScreen = () => <ShiftStatusFilter query={query} />;
