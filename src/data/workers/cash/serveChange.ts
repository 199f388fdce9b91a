import type { SagaIterator } from 'redux-saga';

import type { ActionRecord } from '@/store/kit/createSliceKit';

import { serve } from '../serve';
import { bodyOf, readCashAnswer, type CashAnswer, type Reading } from './readCashAnswer';

interface Reported {
  onCheckResult?: (answer: never, message?: string) => void;
}

interface Change<Payload extends object, Result> extends Reading<Result> {
  ask: (payload: Payload) => Promise<CashAnswer>;
  success?: (result: Result) => ActionRecord;
  failure?: (message: string) => ActionRecord;
  /** What the screen is told: the whole answer, or only its body. */
  tells?: 'answer' | 'body';
}

/** Changes something at the cash service while the app is dimmed; the store learns of it first, then the screen. */
export function serveChange<Payload extends object, Result>({
  ask,
  success,
  failure,
  tells = 'answer',
  ...reading
}: Change<Payload, Result>) {
  return function* run(action: ActionRecord<Payload & Reported>): SagaIterator<void> {
    let answer: CashAnswer = {};
    let report: { answer: unknown; message?: string } | undefined;
    const told = () => (bodyOf(answer) ? (tells === 'body' ? answer.data : answer) : null);

    yield* serve({
      call: (payload: Payload) => {
        const asked = ask(payload).then((given) => (answer = given));
        return readCashAnswer(asked, reading);
      },
      success: (result) => {
        report = { answer: told() };
        return success?.(result) ?? [];
      },
      failure: (message) => {
        report = { answer: told(), message };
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
