import type { SagaIterator } from 'redux-saga';
import { put, takeLatest } from 'redux-saga/effects';

import { actions, types } from '@/store/actions';

import { isAuthStatus } from '../AlreadyShownError';
import { sessionDialog } from '../sessionDialog';

function* showSessionDialog({
  payload: { ret },
}: ReturnType<typeof actions.handerError>): SagaIterator<void> {
  if (isAuthStatus(ret.status)) yield put(actions.appSetProps(sessionDialog(ret.status)));
}

export const errorWorkers = [takeLatest(types.HANDER_ERROR, showSessionDialog)];
