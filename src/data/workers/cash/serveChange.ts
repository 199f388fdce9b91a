import type { SagaIterator } from 'redux-saga';

import type { ActionRecord } from '@/store/kit/createSliceKit';

import { isAuthStatus } from '../../AlreadyShownError';
import { answered } from '../../rest/restResult';
import { fingerprint } from '../../once/fingerprint';
import { sendOnce } from '../../once/sendOnce';
import { ServiceError } from '../../ServiceError';
import { serve } from '../serve';
import {
  bodyOf,
  readCashAnswer,
  type CashAnswer,
  type CashBody,
  type Reading,
} from '../../calls/readCashAnswer';

interface Reported {
  onCheckResult?: (answer: never, message?: string) => void;
}

interface Change<Payload extends object, Result> extends Reading<Result> {
  ask: (payload: Payload) => Promise<CashAnswer>;
  /** What is changed: with the same again, it is the same change, whatever else the payload holds. */
  about?: (payload: Payload) => unknown;
  /** Looks whether it is done already, and gives what the service would have answered then. */
  findDone: (payload: Payload) => Promise<CashBody | undefined>;
  success?: (result: Result) => ActionRecord;
  failure?: (message: string) => ActionRecord;
  /** What the screen is told: the whole answer, or only its body. */
  tells?: 'answer' | 'body';
}

/** A refusal is an answer too; a page of a proxy on the way tells no more than silence. */
async function readable(call: Promise<CashAnswer>): Promise<CashAnswer> {
  const answer = await answered(call);
  if (!bodyOf(answer) && !isAuthStatus(answer.status)) throw new ServiceError();
  return answer;
}

/**
 * Changes something at the cash service, once, while the app is dimmed. The store learns of it first, then the
 * screen.
 */
export function serveChange<Payload extends object, Result>({
  ask,
  about = (payload) => payload,
  findDone,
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
        const asked = sendOnce<CashAnswer>({
          name: `${action.type} ${fingerprint(about(payload))}`,
          content: null,
          send: () => readable(ask(payload)),
          findDone: async () => {
            const data = await findDone(payload);
            return data && { status: 200, data };
          },
        }).then(({ result }) => (answer = result));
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
