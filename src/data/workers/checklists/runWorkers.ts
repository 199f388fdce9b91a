import { takeLatest } from 'redux-saga/effects';
import { graphql } from 'relay-runtime';

import type { ChecklistQuestion, ChecklistRack } from '@/store/checklists/QaqcRunState';
import type { CheckStart, FinishedCheck, RunGroup, StartedCheck } from '@/store/checklists/createRunSlice';

import { callLimits, withinLimit } from '../../callService';
import { ifLost, NoAnswerError } from '../../NoAnswerError';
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

/** Opens a check at the service, or goes on with an interrupted one; nothing, if that has ended after all. */
async function open(
  { start, findEnded, ownQuestions = [] }: ChecklistService,
  { store_id, draft }: CheckStart,
): Promise<StartedCheck | null> {
  const known = draft?.cacheCheck;
  if (draft?.isSent && known != null) {
    const ended = await findEnded({ id: known }).catch(
      ifLost(
        'Kết quả kiểm tra đã được gửi nhưng chưa rõ hệ thống đã nhận hay chưa. Vui lòng mở lại khi có mạng.',
      ),
    );
    if (ended?.[0]) return null;
  }
  try {
    const check = present(await withinLimit(start({ store_id }), draft ? callLimits.lookUp : undefined));
    return {
      check_id: check.db_id,
      data: [...present(check.storeQualityControlQuestions), ...ownQuestions],
      racks: present(check.storeQualityControlRacks),
    };
  } catch (error) {
    if (!(error instanceof NoAnswerError) || !draft || known == null) throw error;
    // Where there is no network, the check goes on with what the phone knows of it.
    return { check_id: known, data: draft.dataCache, racks: draft.racksCache };
  }
}

/** The workers of one kind of checklist. */
export const runWorkers = ({ actions: run, actionTypes: types }: RunGroup, service: ChecklistService) => [
  takeLatest(
    types.START_REQUEST,
    serve({
      call: (request: CheckStart) => open(service, request),
      success: (check) => (check ? run.startSuccess(check) : run.endSuccess({ data: true })),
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
          send: async () => present(await service.end(check)),
          findDone: async () => (await service.findEnded({ id: check.check_id }))?.[0],
        }),
      success: () => run.endSuccess({ data: true }),
      failure: (data) => run.endFailure({ data }),
      denied: () => [],
      unknownError: 'Xảy ra lỗi',
      isBusy: true,
    }),
  ),
];
