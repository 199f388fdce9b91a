import { takeLatest } from 'redux-saga/effects';

import { checkRuns, type CheckSlice } from '@/store/checklists/checkRuns';
import type { CheckStart, StartedCheck } from '@/store/checklists/createRunSlice';
import type { FinishedCheck } from '@/store/checklists/FinishedCheck';
import type { CheckDraft } from '@/store/checklists/QaqcRunState';
import { RECORDED_OTHERWISE } from '@/store/checklists/RECORDED_OTHERWISE';

import { callLimits, withinLimit } from '../../callService';
import { NoAnswerError } from '../../NoAnswerError';
import { sendOnce } from '../../once/sendOnce';
import { ServiceError } from '../../ServiceError';
import { present } from '../present';
import { serve } from '../serve';
import type { CheckService } from './CheckService';
import { checkServiceOf } from './checkServiceOf';
import { isRecordOf } from './isRecordOf';

async function begin({ start, ownQuestions = [] }: CheckService, store_id: number): Promise<StartedCheck> {
  const check = present(await start({ store_id }));
  return {
    check_id: check.db_id,
    data: [...present(check.storeQualityControlQuestions), ...ownQuestions],
    racks: check.storeQualityControlRacks ?? [],
  };
}

/** Goes on with an interrupted check; nothing, if the service has recorded it after all. */
async function goOn(service: CheckService, store_id: number, { sent, cacheCheck }: CheckDraft) {
  const findEnded = async (id: number) => (await service.findEnded({ id }))?.[0];
  const recorded = sent && (await findEnded(sent.check_id));
  if (recorded && isRecordOf(recorded, sent)) return null;
  const check = await begin(service, store_id);
  const isOther = cacheCheck !== null && cacheCheck !== check.check_id;
  return { ...check, isAnew: isOther && Boolean(await findEnded(cacheCheck)) };
}

async function open(service: CheckService, { store_id, draft }: CheckStart) {
  if (!draft) return begin(service, store_id);
  try {
    return await withinLimit(goOn(service, store_id, draft), callLimits.lookUp);
  } catch (error) {
    if (!(error instanceof NoAnswerError) || draft.cacheCheck === null) throw error;
    // Where there is no network, the check goes on with what the phone knows of it.
    return { check_id: draft.cacheCheck, data: draft.dataCache, racks: draft.racksCache };
  }
}

/** Ends a check. Where the service refuses, it may have ended already: from another phone, or from this one. */
async function end(service: CheckService, check: FinishedCheck): Promise<object> {
  try {
    return present(await service.end(check));
  } catch (error) {
    if (!(error instanceof ServiceError) || error instanceof NoAnswerError) throw error;
    const recorded = (await service.findEnded({ id: check.check_id }).catch(() => null))?.[0];
    if (!recorded) throw error;
    if (isRecordOf(recorded, check)) return recorded;
    throw new ServiceError(RECORDED_OTHERWISE);
  }
}

async function endOnce(service: CheckService, check: FinishedCheck) {
  const { isEarlier } = await sendOnce({
    name: `end of check ${check.check_id}`,
    content: check,
    send: () => end(service, check),
    findDone: async () =>
      (await service.findEnded({ id: check.check_id }))?.find((recorded) => isRecordOf(recorded, check)),
  });
  if (isEarlier) throw new ServiceError(RECORDED_OTHERWISE);
}

/** The workers of one kind of checklist. */
export function runWorkers(slice: CheckSlice) {
  const { actions: run, actionTypes: types } = checkRuns[slice]().common;
  return [
    takeLatest(
      types.START_REQUEST,
      serve({
        call: (request: CheckStart) => open(checkServiceOf(slice), request),
        success: (check) => (check ? run.startSuccess(check) : run.endSuccess({ data: true })),
        failure: (data) => run.startFailure({ data }),
        unknownError: 'Xảy ra lỗi',
      }),
    ),
    takeLatest(
      types.END_REQUEST,
      serve({
        call: (check: FinishedCheck) => endOnce(checkServiceOf(slice), check),
        success: () => run.endSuccess({ data: true }),
        failure: (data) => run.endFailure({ data }),
        denied: () => [],
        unknownError: 'Xảy ra lỗi',
        isBusy: true,
      }),
    ),
  ];
}
