import type { SagaIterator } from 'redux-saga';
import { select } from 'redux-saga/effects';

import type { ActionRecord } from '@/store/kit/createSliceKit';
import type { RootState } from '@/store/rootReducer';

import { bodyOf, CashRefusal, type CashAnswer, type CashBody } from '../../calls/readCashAnswer';
import { serve } from '../serve';

interface Reported {
  onCheckResult?: (answer: never, message?: string) => void;
}

interface Change<Payload extends object, Result> {
  /** Does it once, whatever becomes of an answer. */
  change: (payload: Payload, employeeName?: string) => Promise<Result>;
  /** How the service says that it was done. */
  inWords: (result: Result) => CashBody;
  success?: (result: Result) => ActionRecord;
  failure?: (message: string) => ActionRecord;
  /** What the screen is told: the whole answer, or only its body. */
  tells?: 'answer' | 'body';
}

/** Changes something at the cash service while the app is dimmed. The store learns of it first, then the screen. */
export function serveChange<Payload extends object, Result>({
  change,
  inWords,
  success,
  failure,
  tells = 'answer',
}: Change<Payload, Result>) {
  return function* run(action: ActionRecord<Payload & Reported>): SagaIterator<void> {
    let refusal: CashAnswer = {};
    let report: { answer: unknown; message?: string } | undefined;
    const told = (answer: CashAnswer) => (bodyOf(answer) ? (tells === 'body' ? answer.data : answer) : null);

    const { name } = (yield select(({ user }: RootState) => user)) as RootState['user'];
    yield* serve({
      call: (payload: Payload) =>
        change(payload, name).catch((error: unknown) => {
          if (error instanceof CashRefusal) refusal = error.answer;
          throw error;
        }),
      success: (result) => {
        report = { answer: told({ status: 200, data: inWords(result) }) };
        return success?.(result) ?? [];
      },
      failure: (message) => {
        report = { answer: told(refusal), message };
        return failure?.(message) ?? [];
      },
      denied: () => {
        report = { answer: null };
        return [];
      },
      isBusy: true,
    })(action);

    // Whoever signed out meanwhile has no screen left to tell.
    if (report) action.payload.onCheckResult?.(report.answer as never, report.message);
  };
}
