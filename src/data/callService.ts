import { hasNoNetwork } from '@/platform/hasNoNetwork';

import { NoAnswerError } from './NoAnswerError';

/** How long the app waits for an answer, in milliseconds. Tests shorten it. */
export const callLimits = {
  plain: 60_000,
  withFiles: 300_000,
  /** For the question that follows a lost answer: by then, somebody has waited long enough. */
  lookUp: 20_000,
};

export interface ServiceAnswer {
  status: number;
  text: string;
}

/** An Android's timers stand still while it sleeps, but its clock doesn't: a call looks at that this often. */
const LOOK = 5000;

/** For calls that a library makes: ends them with a `NoAnswerError` when they take too long. */
export async function withinLimit<Result>(call: Promise<Result>, limit = callLimits.plain): Promise<Result> {
  let clock: ReturnType<typeof setTimeout> | undefined;
  const start = Date.now();
  const timeUp = new Promise<never>((_, reject) => {
    function wait(left: number) {
      if (left <= 0) return reject(new NoAnswerError());
      // What has come while the phone slept may still have to be read.
      const isLast = Date.now() - start > limit;
      const pause = Math.min(left, LOOK);
      clock = setTimeout(() => wait(isLast ? 0 : left - pause), pause);
    }
    wait(limit);
  });
  try {
    return await Promise.race([call, timeUp]);
  } finally {
    clearTimeout(clock);
  }
}

async function send(address: string, request: RequestInit): Promise<ServiceAnswer> {
  const answer = await fetch(address, request);
  return { status: answer.status, text: await answer.text() };
}

/** Sends one request and gives the whole answer, whatever its status. It rejects only with a `NoAnswerError`. */
export async function callService(
  address: string,
  request: RequestInit,
  limit = request.body instanceof FormData ? callLimits.withFiles : callLimits.plain,
): Promise<ServiceAnswer> {
  const abort = new AbortController();
  try {
    return await withinLimit(send(address, { ...request, signal: abort.signal }), limit);
  } catch (failure) {
    abort.abort();
    throw new NoAnswerError(undefined, hasNoNetwork(failure));
  }
}
