import { useStore } from 'react-redux';

import { useRealStore } from '@/components/stores/useRealStore';
import { useAppSelector, type AppAction } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { isOfStore, type UnsentTote } from '@/store/totes/unsentTotes';

import type { Direction, RefusedTote, Taken, ToteWork } from './ToteWork';

const listOf = { in: 'barcodesIn', out: 'barcodesOut' } as const;

/** The unsent totes of one direction that belong to the employee's store, and what happens to them. */
export function useToteList<Entry extends UnsentTote>(
  work: ToteWork<Entry>,
  direction: Direction,
  isLocating: boolean,
) {
  const { getState, dispatch } = useStore<RootState, AppAction>();
  const store = useRealStore();
  const owner = useAppSelector(({ user }) => user.db_id);
  const all = useAppSelector(work.listsIn)[listOf[direction]];
  const isHere = (entry: Entry) => isOfStore(entry, store?.db_id);

  /** The list as it is by now: a handset is quicker than the screen. */
  const latest = () => work.listsIn(getState())[listOf[direction]];

  /** Whoever looks for the store anew, or is asked which one it is, may have left the last one. */
  function isMoving() {
    const { user } = getState();
    return isLocating || user.isLoading || user.canChooseStoreInHome || user.store?.db_id !== store?.db_id;
  }

  const replace = (entries: readonly Entry[]) =>
    dispatch(work.save(direction, [...latest().filter((entry) => !isHere(entry)), ...entries]));

  return {
    entries: all.filter(isHere),
    elsewhere: all.filter((entry) => !isHere(entry)),
    isMoving,

    take(code: string, { isTyped = false, text = code } = {}): Taken<Entry> {
      const taken = work.take(code, { entries: latest().filter(isHere), direction, isTyped, text });
      const place = store && !isMoving() ? { db_id: store.db_id, code: store.code } : undefined;
      if (taken.entries)
        replace(taken.entries.map((entry) => (entry.store ? entry : { ...entry, store: place })));
      return taken;
    },

    remove(codes: readonly string[]) {
      const removed = new Set(codes);
      replace(latest().filter((entry) => isHere(entry) && !removed.has(work.codeOf(entry))));
    },

    /** What was accepted leaves the list, and what was refused says why. Totes scanned meanwhile stay. */
    settle(sent: readonly Entry[], refused: readonly RefusedTote[]) {
      if (getState().user.db_id !== owner) return;
      const codes = new Set(sent.map(work.codeOf));
      const reasons = new Map(refused.map(({ tote_id, message }) => [tote_id, message ?? 'Tote bị từ chối']));
      const keepsAll = work.keepsAccepted && refused.length > 0;
      replace(
        latest()
          .filter(isHere)
          .filter((entry) => {
            const code = work.codeOf(entry);
            return keepsAll || !codes.has(code) || reasons.has(code);
          })
          .map((entry) => {
            const code = work.codeOf(entry);
            if (!codes.has(code)) return entry;
            // A tote that is refused now because it has gone on since was recorded all the same.
            const isRecorded = entry.isRecorded || !reasons.has(code);
            return { ...entry, messageError: reasons.get(code), isRecorded };
          }),
      );
    },
  };
}
