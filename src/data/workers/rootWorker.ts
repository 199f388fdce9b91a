import type { SagaIterator } from 'redux-saga';
import { all } from 'redux-saga/effects';

import { errorWorkers } from './errorWorkers';
import { stockCountWorkers } from './stockCountWorkers';
import { userWorkers } from './userWorkers';

/** Starts every worker of the app; they wait for their actions until the app ends. */
export function* rootWorker(): SagaIterator<void> {
  yield all([...userWorkers, ...stockCountWorkers, ...errorWorkers]);
}
