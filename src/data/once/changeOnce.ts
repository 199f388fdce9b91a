import { inSession } from '../authFailure';
import { callLimits, withinLimit } from '../callService';
import { isRefusal, NoAnswerError } from '../NoAnswerError';
import { fingerprint } from './fingerprint';
import { GoneError } from './GoneError';
import { isSame } from './isSame';
import type { Mark } from './lostTries';
import { MovedOnError } from './MovedOnError';
import type { News } from './newsOf';
import { EARLIER, mayBeDone, sendOnce } from './sendOnce';

export interface Change<Seen, Now extends Seen, Answer extends Now | true = Now> {
  /** What is changed, and how: "approval of shift 12". Never a word that somebody typed. */
  name: string;
  /** All that is typed or chosen and goes out with it; `null` where it is a tap alone. */
  content: unknown;
  /** Reads the record as the service has it now. */
  look: () => Promise<Now | null | undefined>;
  /** The record as the employee has it before them. */
  seen: Seen;
  /** What of a record they decide on or overwrite. If anything of it has changed, nothing is sent. */
  watch: (record: Seen) => unknown;
  /** Whether the record holds all that was sent, from this employee: a colleague's similar work is not it. */
  isDone: (now: Now, mark: Mark) => boolean | Promise<boolean>;
  /** Where the record alone doesn't tell: what was there before the sending, such as the newest photo's id. */
  markOf?: (before: Now) => Mark;
  /**
   * Gives the record as it is then, put together from what was sent if need be: so it looks done though the network has
   * gone. `true` has it read anew; nothing, where the answer was empty, proves nothing.
   */
  send: (now: Now) => Promise<Answer | null | undefined>;
  /** Says in a word what has changed since it was seen. */
  movedOn?: string | ((now: Now, seen: Seen) => string | undefined);
  /** Where the screens that show the record hear of it. */
  news?: Pick<News<Now>, 'tell'>;
  /** What to say when nobody can tell whether it was done. */
  unclear?: string;
}

/** What is watched side by side, as in `[status, note]`, keeps its place; lists in it may come in any order. */
function isUnchanged(now: unknown, seen: unknown) {
  const [one, other] = [now, seen].map((watched) => (Array.isArray(watched) ? { ...watched } : watched));
  return isSame(one, other) && isSame(other, one);
}

/**
 * Changes a record that others may change too: once, and only while it still is as the employee saw it. It resolves
 * with the record as it is then, or with nothing where that could not be read any more.
 *
 * It rejects with a `MovedOnError` where the record has changed since: nothing was sent then, and the error has the
 * record as it is now. Else it rejects where the change is not made, or nobody can tell.
 */
export async function changeOnce<Seen, Now extends Seen, Answer extends Now | true = Now>(
  change: Change<Seen, Now, Answer>,
): Promise<Answer extends true ? Now | undefined : Now> {
  const { name, content, look, seen, watch, isDone, markOf, send, movedOn, news, unclear } = change;
  const shown = (record: Seen) => watch(record) ?? record;
  let before: Now;

  async function lookNow() {
    const now = await look();
    if (now == null) throw new GoneError();
    return now;
  }
  async function begin() {
    before = await lookNow();
    if (!isUnchanged(watch(before), watch(seen)))
      throw new MovedOnError(before, typeof movedOn === 'function' ? movedOn(before, seen) : movedOn);
    const mark = markOf?.(before) ?? null;
    // Where the record passed for done before the sending, it proves nothing as long as it stays the same.
    return (await isDone(before, mark)) ? fingerprint(before) : mark;
  }

  try {
    const { result, isEarlier } = await sendOnce<Now | true>({
      name,
      content,
      unclear,
      begin,
      findDone: async (mark) => {
        const now = await lookNow();
        return fingerprint(now) !== mark && (await isDone(now, mark)) ? now : null;
      },
      isKnown: (now) => now !== true && isUnchanged(shown(now), shown(seen)),
      send: () =>
        send(before).catch(async (refusal: unknown) => {
          // The reason may be that a colleague was faster just now.
          const reason = isRefusal(refusal) ? await begin().catch((error: unknown) => error) : null;
          throw reason instanceof MovedOnError || reason instanceof GoneError ? reason : refusal;
        }),
    });
    const saved =
      result === true
        ? await inSession(withinLimit(lookNow(), callLimits.lookUp).catch(() => undefined))
        : result;
    if (isEarlier) throw new MovedOnError(saved, EARLIER);
    news?.tell(saved);
    return saved as Answer extends true ? Now | undefined : Now;
  } catch (error) {
    if (error instanceof MovedOnError) news?.tell(error.now as Now);
    else if (error instanceof GoneError || (error instanceof NoAnswerError && mayBeDone(name))) news?.tell();
    throw error;
  }
}
