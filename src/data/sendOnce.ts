import { isAlreadyShown } from './AlreadyShownError';
import { currentSession } from './authFailure';
import { callLimits, withinLimit } from './callService';
import { lostWork } from './lostWork';
import { isRefusal, NoAnswerError } from './NoAnswerError';

interface Work<Result> {
  /** What the work is about. Sending under the same name again means the same work, not more of it. */
  name: string;
  /** Asks the service to do it. */
  send: () => Promise<Result>;
  /**
   * How do things stand? Gives what the work led to if the service has done it, else nothing. It must not take
   * older work that looks the same for this one.
   */
  findDone: () => Promise<Result | null | undefined>;
  /** What to say when nobody can tell whether it was done. */
  unclear?: string;
}

const UNCLEAR =
  'Mất kết nối nên chưa rõ đã gửi được hay chưa. Khi có mạng, bạn cứ gửi lại: nội dung sẽ không bị ghi nhận hai lần.';

const underWay = new Map<string, Promise<unknown>>();

async function lookUp<Result>({ name, findDone, unclear = UNCLEAR }: Work<Result>) {
  const done = await withinLimit(findDone(), callLimits.lookUp).catch((error: unknown) => {
    throw isAlreadyShown(error) ? error : new NoAnswerError(lostWork.mayBeDone(name) ? unclear : undefined);
  });
  if (done != null) lostWork.forget(name);
  return done;
}

async function run<Result>(work: Work<Result>): Promise<Result> {
  const { name } = work;
  const wasLost = lostWork.has(name);
  const done = wasLost ? await lookUp(work) : null;
  if (done != null) return done;
  const mightBeDone = lostWork.mayBeDone(name);
  lostWork.add(name, true);
  try {
    const result = await work.send();
    lostWork.forget(name);
    return result;
  } catch (error) {
    if (isAlreadyShown(error) || isRefusal(error)) {
      if (!wasLost) lostWork.forget(name);
      throw error;
    }
    if (error instanceof NoAnswerError && error.isUnsent) {
      lostWork.add(name, mightBeDone);
      throw error;
    }
    const doneAllTheSame = await lookUp(work);
    if (doneAllTheSame == null) throw error;
    return doneAllTheSame;
  }
}

/**
 * For work that must not happen twice: attendance, money, requests. When the answer gets lost, it asks the service
 * how things stand before it says that the work failed, and again before the work is sent anew. A second tap joins
 * the first. It rejects only when the work is not done, or when nobody can tell.
 */
export function sendOnce<Result>(work: Work<Result>): Promise<Result> {
  const key = `${currentSession()} ${work.name}`;
  const joined = underWay.get(key) as Promise<Result> | undefined;
  if (joined) return joined;
  const running = run(work).finally(() => underWay.delete(key));
  underWay.set(key, running);
  return running;
}
