import { graphql } from 'relay-runtime';

import type { AuditGraphqlGetInfoConnectionAndSessionAuditQuery } from '@/__generated__/AuditGraphqlGetInfoConnectionAndSessionAuditQuery.graphql';
import type { RowOf } from '@/store/kit/RowOf';

/** Whoever has no account at the document service has no audit to confirm. Its token is nobody's business here. */
export const sessionsQuery = graphql`
  query AuditGraphqlGetInfoConnectionAndSessionAuditQuery {
    couchDBUserContext {
      username
    }
    financeCheckInventory(in_statuses: [New, Processing]) {
      db_id
      status
      couchdb_db_name
      store {
        db_id
        code
        address
      }
    }
  }
`;

/** The finance department's audit of one store. `couchdb_db_name` names it in every later question. */
export type AuditSession = RowOf<AuditGraphqlGetInfoConnectionAndSessionAuditQuery, 'financeCheckInventory'>;
