import type { OutcomeRecord } from '../OutcomeRecord';
import type { FinishedCheck } from './FinishedCheck';

/** A criterion as the service hands it out. */
export interface ChecklistQuestion {
  readonly db_id: number;
  readonly name: string;
  readonly category_id?: number | null;
  readonly storeQualityControlCategory?: { readonly name: string } | null;
  readonly id?: string;
  readonly code?: string | null;
  /** The highest score that may be given. */
  readonly point?: number | null;
}

/** A criterion of the running check, with what the inspector says of it. */
export interface RunQuestion extends ChecklistQuestion {
  /** The criterion is met. */
  readonly check: boolean;
  /** The criterion applies here. */
  readonly enable: boolean;
  readonly note: string;
  /** The score given; 0 means not scored yet. */
  readonly pointChange?: number;
}

/** A planogram document of the store. */
export interface ChecklistRack {
  readonly db_id: number;
  readonly file_name?: string | null;
  readonly file?: string | null;
}

export interface RunRack extends ChecklistRack {
  readonly check: boolean;
  readonly type: 'rack';
}

/** What an inspector has said so far, as the last edit left it. Whether it may still go on, `draftFor` tells. */
export interface CheckDraft {
  dataCache: readonly RunQuestion[];
  racksCache: readonly RunRack[];
  /** The closing note. */
  description: string;
  /** The day of the last edit or of the last finished check, as DD-MM-YYYY. */
  checkDate: string | null;
  /** The store where the draft was made. */
  cacheStore: number | null;
  /** The code of that store, by which an inspector knows it. */
  storeCode: string | null;
  /** The check that the service had opened for it. */
  cacheCheck: number | null;
  /** The inspector has finished, but the service hasn't confirmed it. */
  isFinished: boolean;
  /** The service has that check with other content, so that this can only become a new one. */
  isTaken: boolean;
  /** What was sent then, unless something was said since. */
  sent: FinishedCheck | null;
}

/** One kind of checklist: the check that runs now, and the drafts of interrupted ones. */
export interface QaqcRunState extends CheckDraft {
  data: readonly RunQuestion[];
  racks: readonly RunRack[];
  curentCheck: { db_id: number } | null;
  /** The store of the running check. */
  store_id: number | null;
  errorStart: OutcomeRecord | null;
  /** How the last check ended. */
  error: OutcomeRecord | null;
  isLoading: boolean;
  /** An interrupted check has ended elsewhere, so its answers stand in a new one. */
  isAnew: boolean;
  /** The closing dialog is open. */
  showModal: boolean;
  /** Checks that were interrupted at other stores. */
  otherDrafts: readonly CheckDraft[];
}
