import { takeLatest } from 'redux-saga/effects';
import { graphql } from 'relay-runtime';

import type { ChecklistQuestion, ChecklistRack } from '@/store/checklists/QaqcRunState';
import type { FinishedCheck, RunGroup } from '@/store/checklists/createRunSlice';

import { sendOnce } from '../../sendOnce';
import { present } from '../present';
import { serve } from '../serve';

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

interface ChecklistService {
  start: (variables: { store_id: number }) => Promise<StartAnswer | null | undefined>;
  end: (check: FinishedCheck) => Promise<object | null | undefined>;
  /** The check of this id if it has ended, in a list. */
  findEnded: (check: { id: number }) => Promise<readonly object[] | null | undefined>;
  /** Criteria that follow those of the service. */
  ownQuestions?: readonly ChecklistQuestion[];
}

/** The workers of one kind of checklist. */
export const runWorkers = (
  { actions: run, actionTypes: types }: RunGroup,
  { start, end, findEnded, ownQuestions = [] }: ChecklistService,
) => [
  takeLatest(
    types.START_REQUEST,
    serve({
      call: async (request: { store_id: number }) => {
        const check = present(await start(request));
        return {
          check_id: check.db_id,
          data: [...present(check.storeQualityControlQuestions), ...ownQuestions],
          racks: present(check.storeQualityControlRacks),
        };
      },
      success: run.startSuccess,
      failure: (data) => run.startFailure({ data }),
      unknownError: 'Xảy ra lỗi',
    }),
  ),
  takeLatest(
    types.END_REQUEST,
    serve({
      call: (check: FinishedCheck) =>
        sendOnce<object>({
          name: `${types.END_REQUEST} ${check.check_id}`,
          send: async () => present(await end(check)),
          findDone: async () => (await findEnded({ id: check.check_id }))?.[0],
        }),
      success: () => run.endSuccess({ data: true }),
      failure: (data) => run.endFailure({ data }),
      denied: () => [],
      unknownError: 'Xảy ra lỗi',
      isBusy: true,
    }),
  ),
];
