import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';

import type { ActionRecord } from '@/store/kit/createSliceKit';

import { isAlreadyShown } from '../AlreadyShownError';
import { ServiceError, UNKNOWN_ERROR } from '../ServiceError';

type Actions = ActionRecord | readonly ActionRecord[];

interface Service<Payload extends object, Result> {
  /** Asks the service; what it rejects with becomes the failure. */
  call: (payload: Payload) => Promise<Result>;
  success: (result: Result, payload: Payload) => Actions;
  failure: (message: string, payload: Payload) => Actions;
  /** What else has to happen when the session ended or a permission is missing; its dialog is already up. */
  denied?: (payload: Payload) => Actions;
  unknownError?: string;
}

/** A worker's run: one question to a service, and the actions that tell the store how it ended. */
export function serve<Payload extends object, Result>({
  call: ask,
  success,
  failure,
  denied = () => [],
  unknownError = UNKNOWN_ERROR,
}: Service<Payload, Result>) {
  return function* run({ payload }: ActionRecord<Payload>): SagaIterator<void> {
    try {
      yield* putAll(success((yield call(ask, payload)) as Result, payload));
    } catch (error) {
      if (isAlreadyShown(error)) yield* putAll(denied(payload));
      else yield* putAll(failure(error instanceof ServiceError ? error.message : unknownError, payload));
    }
  };
}

function* putAll(actions: Actions): SagaIterator<void> {
  for (const action of [actions].flat()) yield put(action);
}
