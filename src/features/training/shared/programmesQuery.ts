import { graphql } from 'relay-runtime';

import type { StoreCourseUserProgramsQuery } from '@/__generated__/StoreCourseUserProgramsQuery.graphql';
import type { RowOf } from '@/store/kit/RowOf';

/** The programmes that the employee has to learn, and how far they are with each. */
export const programmesQuery = graphql`
  query StoreCourseUserProgramsQuery {
    storeCourseUserPrograms {
      id
      db_id
      code
      name
      total_subjects
      total_completed_subjects
      count_subjects_status {
        status
        total
      }
    }
  }
`;

export type Programme = RowOf<StoreCourseUserProgramsQuery, 'storeCourseUserPrograms'>;
