import { currentSession } from '@/data/authFailure';
import { NoAnswerError } from '@/data/NoAnswerError';
import { newestFirst, type Place } from '@/data/once/newestFirst';
import type { News } from '@/data/once/newsOf';
import { mayBeDone, sendOnce } from '@/data/once/sendOnce';
import { ServiceError } from '@/data/ServiceError';

import { useRoute } from './useRoute';

const sentBefore = (what: string) =>
  `Bạn đã tạo ${what} này ở lần gửi trước, với nội dung khi đó. Chạm gửi lần nữa nếu bạn muốn tạo thêm một ${what}.`;

interface Creation<Content, Created> {
  /** What is created. */
  name: string;
  /** The same in the employee's words. */
  what?: string;
  /** A number that grows from each one to the next: its id, or the time that the service gave it. */
  idOf: (created: Created) => number;
  /**
   * One page of those that exist, in whatever order. The service may leave out what can't be the one of this content,
   * by store, person or day; but it may have tidied up texts, so it isn't asked for any.
   */
  loadPage: (place: Place, content: Content) => Promise<readonly Created[]>;
  /**
   * Whether a new one is that which was sent with this content, by this employee. One that was cancelled since isn't:
   * who sends the same then wants another.
   */
  isOwn: (created: Created, content: Content) => boolean | Promise<boolean>;
  /**
   * What of the content the employee has said, where the form fills in more by itself: the time of now is another a
   * minute later, and the same typed again is the same.
   */
  saidOf?: (content: Content) => unknown;
  /** False where `isOwn` never takes an older one for it, so that nothing has to be looked up before the sending. */
  looksFirst?: boolean;
  /**
   * Throws where it must not be sent, as when somebody else has created it already. It may give the highest id that it
   * has seen, where nothing else looks first: what was sent comes after that.
   */
  check?: (content: Content) => Promise<number | void>;
  send: (content: Content) => Promise<Created | null | undefined>;
  /** Where the lists hear that there is one more, or that there may be. */
  news?: Pick<News<never>, 'tell'>;
}

/** The keys of routes begin anew with each run of the app. */
const STARTED = Date.now();

/** Where the last look found nothing at all, not even what was there before. */
const emptied = new Set<string>();

/** The newest that each session has created under a name: nothing that is sent later has led to it. */
const newestMade = new Map<string, number>();

async function create<Content, Created>(
  {
    name,
    form,
    what = 'yêu cầu',
    idOf,
    loadPage,
    isOwn,
    saidOf = (all) => all,
    looksFirst = true,
    check,
    send,
    news,
  }: Creation<Content, Created> & { form: string },
  content: Content,
) {
  const session = `${currentSession()} ${name}`;
  const madeBefore = () => newestMade.get(session) ?? 0;
  try {
    const { result: created, isEarlier } = await sendOnce<Created>({
      name: `creation of ${name}`,
      form,
      content: saidOf(content),
      begin: async () => {
        const known = (await check?.(content)) ?? 0;
        if (!looksFirst) return Math.max(madeBefore(), known);
        // The phone's clock may be wrong, the order of the ids is not.
        const [newest] = await newestFirst((place) => loadPage(place, content), idOf);
        return newest === undefined ? 0 : idOf(newest);
      },
      findDone: async (mark) => {
        const after = Number(mark);
        const newer = await newestFirst((place) => loadPage(place, content), idOf, after);
        // What was there before the sending is hardly gone, unless the service says so again.
        if (newer.length > 0) emptied.delete(session);
        else if (looksFirst && after > 0 && !emptied.has(session)) {
          emptied.add(session);
          throw new NoAnswerError();
        }
        for (const one of newer) if (idOf(one) > after && (await isOwn(one, content))) return one;
        return undefined;
      },
      send: () => send(content),
    });
    newestMade.set(session, Math.max(madeBefore(), idOf(created)));
    news?.tell();
    if (isEarlier) throw new ServiceError(sentBefore(what));
    return created;
  } catch (error) {
    if (error instanceof NoAnswerError && mayBeDone(`creation of ${name}`, form)) news?.tell();
    throw error;
  }
}

/** Creates what one form is about. However often that is sent, one record comes of it. */
export function useCreateOnce<Content, Created>(creation: Creation<Content, Created>) {
  const { routeKey } = useRoute();
  return (content: Content) => create({ ...creation, form: `${STARTED} ${routeKey}` }, content);
}
