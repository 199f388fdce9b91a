import type { GuideData } from '@/components/frame/GuideData';
import type { AppAction } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import type { ToteLists, UnsentTote } from '@/store/totes/unsentTotes';
import type { StoreRecord } from '@/store/user/Employee';

export type Direction = 'in' | 'out';

export interface ToteNotice {
  title: string;
  message: string;
}

/** What became of a code. */
export interface Taken<Entry> {
  /** The list with the code in it; none where it was in it already, or doesn't belong there. */
  entries?: readonly Entry[];
  notice?: ToteNotice;
  /** Why nothing goes on before this code is dealt with. */
  obstacle?: string;
}

export interface Given<Entry> {
  entries: readonly Entry[];
  direction: Direction;
  isTyped: boolean;
  /** The code with the blanks that the camera read around it. */
  text: string;
}

export interface RefusedTote {
  tote_id: string;
  message?: string | null;
}

/** What sets the totes of a warehouse apart from those of a store. */
export interface ToteWork<Entry extends UnsentTote> {
  guide: GuideData;
  /** What the bar says of a direction, and what it is called where it is chosen. */
  titles: Record<Direction, string>;
  choices: Record<Direction, string>;
  listsIn: (state: RootState) => ToteLists<Entry>;
  save: (direction: Direction, entries: readonly Entry[]) => AppAction;
  codeOf: (entry: Entry) => string;
  describe: (entry: Entry, direction: Direction) => { note: string; code: string; seal?: string };
  take: (code: string, given: Given<Entry>) => Taken<Entry>;
  /** What is still to be scanned before the list can be sent. */
  missing?: (entries: readonly Entry[], direction: Direction) => string | undefined;
  /** Asked before a list is sent. */
  question: (entries: readonly Entry[]) => string;
  /** Gives the totes that the service refused. */
  send: (
    entries: readonly Entry[],
    store: StoreRecord,
    direction: Direction,
  ) => Promise<readonly RefusedTote[]>;
  sent: Record<Direction, string>;
  /** Where some totes were refused, the others stay beside them, and are sent again. */
  keepsAccepted: boolean;
}

export const alreadyThere = (code: string): ToteNotice => ({
  title: 'Thông báo',
  message: `Barcode ${code} đã tồn tại`,
});
