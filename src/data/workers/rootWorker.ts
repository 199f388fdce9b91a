import type { SagaIterator } from 'redux-saga';
import { all, call, spawn, type ForkEffect } from 'redux-saga/effects';

import { reportFault } from '../reportFault';
import { checkHistoryWorkers } from './checklists/checkHistoryWorkers';
import { checkWorkers } from './checklists/checkWorkers';
import { cashWorkers } from './cash/cashWorkers';
import { clusterWorkers } from './clusterWorkers';
import { errorWorkers } from './errorWorkers';
import { notificationWorkers } from './notificationWorkers';
import { orderWorkers } from './orderWorkers';
import { pogWorkers } from './pogWorkers';
import { reportWorkers } from './reportWorkers';
import { stockCountWorkers } from './stockCountWorkers';
import { ticketWorkers } from './tickets/ticketWorkers';
import { surveyWorkers } from './surveyWorkers';
import { userWorkers } from './userWorkers';

const workers = [
  ...userWorkers,
  ...stockCountWorkers,
  ...ticketWorkers,
  ...checkHistoryWorkers,
  ...checkWorkers,
  ...notificationWorkers,
  ...orderWorkers,
  ...surveyWorkers,
  ...reportWorkers,
  ...errorWorkers,
  ...cashWorkers,
  ...clusterWorkers,
  ...pogWorkers,
];

/** A worker that breaks starts again. Left alone, it would take every other one down with it. */
function* keepServing(worker: ForkEffect): SagaIterator<void> {
  for (;;) {
    try {
      yield call(function* () {
        yield worker;
      });
    } catch (error) {
      reportFault(error);
    }
  }
}

/** Starts every worker of the app; they wait for their actions until the app ends. */
export function* rootWorker(): SagaIterator<void> {
  yield all(workers.map((worker) => spawn(keepServing, worker)));
}
