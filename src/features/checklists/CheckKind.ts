import type { ComponentType } from 'react';

import type { GuideData } from '@/components/frame/GuideData';
import type { StoreCheckDetail } from '@/store/checklists/checkHistorySlices';
import type { CheckSlice } from '@/store/checklists/checkRuns';
import type { RunGroup } from '@/store/checklists/createRunSlice';
import type { FinishedCheck } from '@/store/checklists/FinishedCheck';
import type { RunQuestion } from '@/store/checklists/QaqcRunState';
import type { ActionRecord } from '@/store/kit/createSliceKit';

/**
 * Somebody walks through a store with a checklist: six kinds of checks go the same way. What sets one apart is said
 * here and filled in by one file of `kinds/`. The screens take a kind, as in `<CheckHistory kind={storeCheck} />`,
 * and never ask for its name.
 *
 * | Folder | What is in it |
 * |---|---|
 * | `kinds/` | The six descriptions: `storeCheck`, `financeAudit`, `areaManagerCheck`, `pharmacistCheck`, `newStoreAudit`, `newStoreTasks` |
 * | `history/` | `CheckHistory`, the list of finished checks, with its `CheckCard`, `StoreFilter` and `StartDialog` |
 * | `run/` | `CheckRun`, the check that runs now; `SaveDialog` ends it, `useCheckRun` starts it and hears how it went |
 * | `detail/` | `CheckDetail`, one finished check |
 * | `racks/` | `Planogram`, the store's documents, in a running and in a finished check |
 * | `ticks/` | `ticks`, the marks of most kinds: a criterion is met, or not |
 * | `scores/` | `scores`, the marks of the new-store audit: a criterion is worth so many points |
 * | `ownCriteria/` | `ticksWithOwn`, those of the new-store tasks: ticks, and criteria that the inspector words |
 *
 * What has been said so far lies in the store (`src/store/checklists/`) from the first tap on. It survives the app,
 * belongs to its store, employee and day, and goes away when the service has the result or the inspector drops it.
 */
export interface CheckKind {
  /** The title of its history; the other screens' titles are made of it. */
  title: string;
  guide?: GuideData;
  /** Where the store keeps the run and its drafts; `checkServiceOf` finds by it what the service does for the kind. */
  slice: CheckSlice;
  marks: Marks;
  /** Planogram documents of the store: to look at during the check, or also recorded with it. */
  racks?: 'shown' | 'sent';
  /** Who may start a check; without a name, everybody. */
  permission?: string;
  /** What the start offers where the phone stands near several stores, if it looks for the store at all. */
  storeSearch: 'chooser' | 'single' | 'none';

  searchHint: string;
  rowsAPage: number;
  /** A card of the history says when the check began, and not only when it ended. */
  showsStart?: true;
  /** The history is filtered by the stores of the maintenance list, and the other way round. */
  sharesFilter?: true;

  /** The actions that open its screens. */
  opens: {
    run: () => ActionRecord;
    detail: (check: CheckDetailParams) => ActionRecord;
  };
}

export interface CheckDetailParams {
  /** The check's `db_id`. */
  id: number;
}

export type Verdict = NonNullable<StoreCheckDetail['storeQualityControlCheckQuestions']>[number];

export interface CriterionProps {
  criterion: RunQuestion;
  actions: RunGroup['actions'];
}

/** How an inspector judges a criterion, and how the verdict reads afterwards. */
export interface Marks {
  /** A criterion of the running check. Its edits go through these actions, each with the criterion's `db_id`. */
  Criterion: ComponentType<CriterionProps>;
  /** The same in a finished check. */
  Verdict: ComponentType<{ verdict: Verdict }>;
  /** The section that a verdict stands in. */
  sectionOf: (verdict: Verdict) => string;
  /** Whether a verdict says more than its section's title. Without it, all do. */
  isShown?: (verdict: Verdict) => boolean;

  save: {
    title: string;
    /** The keyboard's return key ends the check, as the tick does, instead of starting a new line of the note. */
    isSentByReturn?: true;
    /** What the inspector should know before the check ends: "Không đạt: " and "2 / 8". */
    countsOf: (criteria: readonly RunQuestion[]) => readonly { label: string; count: string | number }[];
    /** Why the check can't end yet. */
    missingIn?: (criteria: readonly RunQuestion[]) => string | null;
    /** Stands below the closing note. */
    Summary?: ComponentType<{ criteria: readonly RunQuestion[] }>;
  };
  /** What the service is told of the criteria. */
  answersOf: (criteria: readonly RunQuestion[]) => Pick<FinishedCheck, 'questions' | 'custom_questions'>;
}
