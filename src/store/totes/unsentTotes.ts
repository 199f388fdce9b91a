import { chainReducers } from '../kit/chainReducers';
import type { ActionRecord } from '../kit/createSliceKit';
import type { StoreRecord } from '../user/Employee';
import { isStandIn } from '../user/fallbackStore';
import { userGroup } from '../user/userSlice';

/** A scanned tote that no service knows of yet. It waits for its store, however long that takes. */
export interface UnsentTote {
  /** Where it was scanned. Without one it joins the next store that is found. */
  store?: Pick<StoreRecord, 'db_id' | 'code'>;
  /** Why the service refused it. */
  messageError?: string;
  /** The service has it. It is only kept beside those that were refused. */
  isRecorded?: boolean;
}

export interface ToteLists<Entry extends UnsentTote> {
  barcodesIn: readonly Entry[];
  barcodesOut: readonly Entry[];
}

type CodeOf<Entry> = (entry: Entry) => string;

export const isOfStore = ({ store }: UnsentTote, storeId?: number) => !store || store.db_id === storeId;

function joinStore<Entry extends UnsentTote>(
  entries: readonly Entry[],
  { db_id, code }: StoreRecord,
  codeOf: CodeOf<Entry>,
) {
  if (entries.every(({ store }) => store)) return entries;
  const known = new Set(entries.filter(({ store }) => store?.db_id === db_id).map(codeOf));
  return entries
    .filter((entry) => entry.store || !known.has(codeOf(entry)))
    .map((entry) => (entry.store ? entry : { ...entry, store: { db_id, code } }));
}

/** Lets the totes of a slice that were scanned without a store join the next one that is found. */
export function joinsStores<Lists extends ToteLists<Entry>, Entry extends UnsentTote>(
  reducer: (state: Lists | undefined, action?: ActionRecord) => Lists,
  codeOf: CodeOf<Entry>,
) {
  function join(lists: Lists, store?: StoreRecord | null): Lists {
    if (!store || isStandIn(store)) return lists;
    const barcodesIn = joinStore(lists.barcodesIn, store, codeOf);
    const barcodesOut = joinStore(lists.barcodesOut, store, codeOf);
    const isSame = barcodesIn === lists.barcodesIn && barcodesOut === lists.barcodesOut;
    return isSame ? lists : { ...lists, barcodesIn, barcodesOut };
  }
  const followStore = userGroup.createSlice<Lists>(reducer(undefined), {
    USER_SELECT_STORE: (lists, { data }) => join(lists, data),
    USER_RESET_STATE_BY_KEY: (lists, { store }) => join(lists, store),
  });
  return chainReducers(reducer, followStore);
}
