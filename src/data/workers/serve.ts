import type { SagaIterator } from 'redux-saga';
import { call, put, race, take, type Effect } from 'redux-saga/effects';

import { UNKNOWN_ERROR } from '@/config/UNKNOWN_ERROR';
import { actions, types } from '@/store/actions';
import { nextJob } from '@/store/app/nextJob';
import type { ActionRecord } from '@/store/kit/createSliceKit';

import { isAlreadyShown } from '../AlreadyShownError';
import { messageOf } from '../ServiceError';

type Actions = ActionRecord | readonly ActionRecord[];

interface Service<Payload extends object, Result> {
  /** Asks the service; what it rejects with becomes the failure. */
  call: (payload: Payload) => Promise<Result>;
  success: (result: Result, payload: Payload) => Actions;
  failure: (message: string, payload: Payload) => Actions;
  /** In place of `failure` when the session ended or a permission is missing, whose dialog is already up. */
  denied?: (payload: Payload) => Actions;
  unknownError?: string;
  /** Dims the app until the service has answered. */
  isBusy?: boolean;
}

/**
 * A worker's run: one question to a service, and the actions that tell the store how it ended. Who signs out
 * meanwhile hears nothing more of it, and neither does the next employee.
 */
export function serve<Payload extends object, Result>({
  call: ask,
  success,
  failure,
  denied,
  unknownError = UNKNOWN_ERROR,
  isBusy = false,
}: Service<Payload, Result>) {
  return function* run({ payload }: ActionRecord<Payload>): SagaIterator<void> {
    const answerOrSignOut = race({ result: call(ask, payload), signOut: take(types.REMOVE_USER) });
    try {
      const { result, signOut } = (yield isBusy ? call(whileBusy, answerOrSignOut) : answerOrSignOut) as {
        result: Result;
        signOut?: ActionRecord;
      };
      if (!signOut) yield* putAll(success(result, payload));
    } catch (error) {
      const isShown = isAlreadyShown(error);
      if (isShown && denied) yield* putAll(denied(payload));
      else yield* putAll(failure(isShown ? error.message : messageOf(error, unknownError), payload));
    }
  };
}

function* whileBusy(effect: Effect): SagaIterator<unknown> {
  const id = nextJob();
  yield put(actions.beginBusy({ id }));
  try {
    return yield effect;
  } finally {
    yield put(actions.endBusy({ id }));
  }
}

function* putAll(actions: Actions): SagaIterator<void> {
  for (const action of [actions].flat()) yield put(action);
}
