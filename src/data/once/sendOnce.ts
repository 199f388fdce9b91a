import { isAlreadyShown } from '../AlreadyShownError';
import { currentSession, inSession } from '../authFailure';
import { callLimits, withinLimit } from '../callService';
import { isRefusal, NoAnswerError } from '../NoAnswerError';
import { reportFault } from '../reportFault';
import { ServiceError } from '../ServiceError';
import { fingerprint, fingerprintOfWords } from './fingerprint';
import { GoneError } from './GoneError';
import { lostTries, type Mark, type Try } from './lostTries';

export interface Work<Result> {
  /** What is done, and to what: "approval of shift 12". Never a word that somebody typed: the phone remembers it. */
  name: string;
  /** All that is typed or chosen and goes out with it. */
  content: unknown;
  /** Where several forms do the same, each for itself: what one of them corrects is no other's work. */
  form?: string;
  /** Looks how things stand before it is sent, and throws where it must not be. Gives what tells older work from this. */
  begin?: () => Promise<Mark>;
  /** What it has led to, if the service has done it. */
  findDone: (mark: Mark) => Promise<Result | null | undefined>;
  /** Asks the service to do it. An empty answer proves nothing: then the service is asked how things stand. */
  send: () => Promise<Result | null | undefined>;
  /** Whether the employee has before them what an earlier sending has led to: that is no news, and stops nothing else. */
  isKnown?: (result: Result) => boolean;
  /** What to say when nobody can tell whether it was done. */
  unclear?: string;
}

interface Done<Result> {
  result: Result;
  /** It comes from an earlier sending, of another form or with what was typed then: nothing was sent now. */
  isEarlier: boolean;
}

const UNCLEAR =
  'Mất kết nối nên chưa rõ đã gửi được hay chưa. Khi có mạng, bạn cứ gửi lại: nội dung sẽ không bị ghi nhận hai lần.';

/** Whether something that was sent under this name may have been done, though no answer came. */
export const mayBeDone = (name: string, form?: string) => lostTries.of(name, form).length > 0;

type Sending = Pick<Try, 'content' | 'words' | 'form'>;

const sendingOf = <Result>({ content, form }: Work<Result>): Sending => ({
  content: fingerprint(content),
  words: fingerprintOfWords(content),
  form,
});

/** What was sent without an answer and says the same as this, or what this corrects. */
const triesOf = (name: string, { form, words }: Sending) =>
  lostTries.of(name, form).filter((lost) => lost.form === form || lost.words === words);

/** Whether one of the sendings without an answer has arrived, the latest first. */
async function findArrived<Result>(work: Work<Result>): Promise<Done<Result> | null> {
  const { name, findDone, unclear = UNCLEAR } = work;
  const sending = sendingOf(work);
  const questions = new Set<string>();
  for (const lost of triesOf(name, sending).toReversed()) {
    // The third try asks no longer than the second.
    const question = fingerprint([lost.content, lost.mark]);
    if (questions.has(question)) continue;
    questions.add(question);
    const isSame = lost.content === sending.content;
    // Whoever fills in a form anew takes its photos again. After the app has ended, its words are all that is known.
    const isLikeIt = isSame || (!lost.findDone && lost.words === sending.words);
    const asked = isLikeIt ? findDone(lost.mark) : lost.findDone?.();
    if (!asked) continue;
    const result = await withinLimit(asked, callLimits.lookUp).catch((error: unknown) => {
      reportFault(error);
      throw isAlreadyShown(error) || error instanceof GoneError ? error : new NoAnswerError(unclear);
    });
    if (result == null) continue;
    const known = triesOf(name, lost);
    // What was sent after it may still arrive.
    lostTries.drop(name, known.slice(0, known.indexOf(lost) + 1));
    return { result: result as Result, isEarlier: !isSame || lost.form !== sending.form };
  }
  return null;
}

async function run<Result>(work: Work<Result>): Promise<Done<Result>> {
  const { name, begin, findDone, isKnown, send } = work;
  const before = mayBeDone(name, work.form) ? await findArrived(work) : null;
  if (before && !(before.isEarlier && isKnown?.(before.result))) return before;

  const mark = begin ? await begin() : null;
  const sent: Try = { ...sendingOf(work), mark, at: Date.now(), findDone: () => findDone(mark) };
  lostTries.add(name, sent);
  const session = currentSession();
  let failure: unknown = new ServiceError();
  try {
    const result = await send();
    if (result != null) {
      lostTries.drop(name, triesOf(name, sent));
      return { result, isEarlier: false };
    }
  } catch (error) {
    // Who signed out while it was on its way may have done it.
    if (session !== currentSession()) throw error;
    const isUnsent = error instanceof NoAnswerError && error.isUnsent;
    if (isUnsent || isAlreadyShown(error) || isRefusal(error)) lostTries.drop(name, [sent]);
    if (isUnsent || isAlreadyShown(error)) throw error;
    failure = error;
  }
  // Also after a refusal: an earlier sending that has arrived only now may be its reason.
  const arrived = await findArrived(work);
  if (arrived) return arrived;
  throw failure;
}

interface UnderWay {
  content: string;
  ended: Promise<unknown>;
}

const underWay = new Map<string, UnderWay>();

/**
 * The ground of `changeOnce` and `useCreateOnce`, and for other work that must not happen twice. When the answer gets
 * lost, it asks the service how things stand before it says that the work failed, and again before anything is sent
 * anew. A second tap joins the first; what was typed since then waits for its turn. It rejects only when the work is
 * not done, or when nobody can tell.
 */
export function sendOnce<Result>(work: Work<Result>): Promise<Done<Result>> {
  const key = [currentSession(), work.name, work.form].join();
  const content = fingerprint(work.content);
  const last = underWay.get(key);
  if (last?.content === content) return last.ended as Promise<Done<Result>>;
  const turn = last && inSession(last.ended.catch(() => {}));
  const ended = (turn ? turn.then(() => run(work)) : run(work)).finally(() => {
    if (underWay.get(key)?.ended === ended) underWay.delete(key);
  });
  underWay.set(key, { content, ended });
  return ended;
}

export const EARLIER =
  'Nội dung của lần gửi trước đã được ghi nhận, không có những gì bạn vừa sửa. Vui lòng xem lại trước khi gửi tiếp.';

/** What was done, if it is what was sent now. */
export function resultOf<Result>({ result, isEarlier }: Done<Result>): Result {
  if (isEarlier) throw new ServiceError(EARLIER);
  return result;
}
