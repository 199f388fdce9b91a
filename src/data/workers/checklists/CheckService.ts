import { graphql, type GraphQLTaggedNode } from 'relay-runtime';

import type { FinishedCheck } from '@/store/checklists/FinishedCheck';
import type { ChecklistQuestion, ChecklistRack } from '@/store/checklists/QaqcRunState';

import type { RecordedCheck } from './isRecordOf';

graphql`
  fragment StartedCheck on StoreQualityControl {
    db_id
    storeQualityControlRacks {
      db_id
      file_name
      file
    }
    storeQualityControlQuestions {
      db_id
      name
      category_id
      storeQualityControlCategory {
        name
      }
    }
  }
`;

graphql`
  fragment EndedCheck on StoreQualityControl {
    storeQualityControlQuestions {
      name
      category_id
      storeQualityControlCategory {
        name
      }
    }
  }
`;

interface StartAnswer {
  db_id: number;
  storeQualityControlQuestions?: readonly ChecklistQuestion[] | null;
  storeQualityControlRacks?: readonly ChecklistRack[] | null;
}

/** All that the main service does for one kind of check. */
export interface CheckService {
  start: (variables: { store_id: number }) => Promise<StartAnswer | null | undefined>;
  end: (check: FinishedCheck) => Promise<object | null | undefined>;
  /** The check of this id if it has ended, in a list. */
  findEnded: (check: { id: number }) => Promise<readonly RecordedCheck[] | null | undefined>;
  /** Criteria that follow those of the service. */
  ownQuestions?: readonly ChecklistQuestion[];
  /** The finished checks, as `checks` with the fields of `StoreCheckRow`; beside them, `apiPermission`. */
  historyQuery: GraphQLTaggedNode;
  /**
   * The check of this `id`, as the only one of `checks` with the fields of `StoreCheckDetail`. Without it, the store
   * has the check loaded.
   */
  detailQuery?: GraphQLTaggedNode;
}
