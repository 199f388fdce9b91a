import { graphql } from 'relay-runtime';

import type { VisitorsQuery } from '@/__generated__/VisitorsQuery.graphql';
import { dateText } from '@/components/utils/dateText';
import { newsOf } from '@/data/once/newsOf';
import type { RowOf } from '@/store/kit/RowOf';

export const visitorsQuery = graphql`
  query VisitorsQuery(
    $id: Int
    $name_like: String
    $status: VisitorStatusEnum
    $checked_in_time_greater_than_equal: String
    $checked_in_time_less_than_equal: String
    $limit: Int
    $page: Int
  ) {
    visitorQuery(
      id: $id
      name_like: $name_like
      status: $status
      checked_in_time_greater_than_equal: $checked_in_time_greater_than_equal
      checked_in_time_less_than_equal: $checked_in_time_less_than_equal
      limit: $limit
      page: $page
    ) {
      db_id
      name
      status
      checked_in_time
      checked_out_time
      company
      instrument_name
      contact_person
      identity_number
      place
      images
      created_at
    }
  }
`;

export type Visitor = RowOf<VisitorsQuery, 'visitorQuery'>;

/** How the screens hear of visitors who are registered, and who leave. */
export const visitorNews = newsOf<Visitor>();

/** As the service takes and gives times. */
export const TIME = 'YYYY-MM-DD HH:mm';

export const timeText = (time: string | null | undefined) => dateText(time, 'DD/MM/YYYY, HH:mm');
