import { graphql } from 'relay-runtime';

import type { breachQuery as BreachQuery } from '@/__generated__/breachQuery.graphql';
import type { RowOf } from '@/store/kit/RowOf';

export const breachQuery = graphql`
  query breachQuery($id: Int, $employee_name_like: String, $limit: Int, $page: Int) {
    breachQuery(id: $id, employee_name_like: $employee_name_like, limit: $limit, page: $page) {
      db_id
      employee_code
      employee_name
      employee_avatar
      reporter_id
      description
      report_time
      images
      breach_type
      patrol
      place
    }
  }
`;

export type Breach = RowOf<BreachQuery, 'breachQuery'>;
