import { payload } from '../kit/createActionGroup';
import { createGroupFamily } from '../kit/createGroupFamily';
import { draftsOf, today } from './drafts';
import type { FinishedCheck } from './FinishedCheck';
import type {
  CheckDraft,
  ChecklistQuestion,
  ChecklistRack,
  QaqcRunState,
  RunQuestion,
  RunRack,
} from './QaqcRunState';
import { RECORDED_OTHERWISE } from './RECORDED_OTHERWISE';

export interface CheckStart {
  store_id: number;
  store_code?: string | null;
  /** The interrupted check of this store, if there is one. */
  draft?: CheckDraft;
}

export interface StartedCheck {
  data: readonly ChecklistQuestion[];
  racks: readonly ChecklistRack[];
  check_id: number;
  /** The interrupted check has ended elsewhere, so its answers stand in a new one. */
  isAnew?: boolean;
}

const runGroup = createGroupFamily({
  startRequest: ['START_REQUEST', payload<CheckStart>],
  startSuccess: ['START_SUCCESS', payload<StartedCheck>],
  startFailure: ['START_FAILURE', payload<{ data: string }>],
  endRequest: ['END_REQUEST', payload<FinishedCheck>],
  endSuccess: ['END_SUCCESS', payload<{ data: true }>],
  endFailure: ['END_FAILURE', payload<{ data: string }>],
  checkQuestion: ['CHECK_QUESTION', payload<{ db_id: number; value: boolean }>],
  checkRack: ['CHECK_RACK', payload<{ db_id: number; value: boolean }>],
  enableQuestion: ['ENABLE_QUESTION', payload<{ db_id: number; value: boolean }>],
  onValueChange: ['ON_VALUE_CHANGE', payload<{ db_id: number; text: string }>],
  describe: ['DESCRIBE', payload<{ text: string }>],
  dropDraft: ['DROP_DRAFT', payload<{ store_id: number }>],
  resetStateByKey: [
    'RESET_STATE_BY_KEY',
    payload<{ key: 'state' | 'cache' } | (Partial<QaqcRunState> & { key?: never })>,
  ],
});

export type RunGroup = ReturnType<typeof runGroup>['common'];

const noRun = {
  data: [],
  racks: [],
  curentCheck: null,
  store_id: null,
  errorStart: null,
  error: null,
  isLoading: false,
  isAnew: false,
  showModal: false,
} satisfies Partial<QaqcRunState>;

const noDraft = {
  dataCache: [],
  racksCache: [],
  description: '',
  cacheStore: null,
  storeCode: null,
  cacheCheck: null,
  isFinished: false,
  isTaken: false,
  sent: null,
} satisfies Partial<QaqcRunState>;

export const initialRun: QaqcRunState = { ...noRun, ...noDraft, checkDate: null, otherDrafts: [] };

/** After a restart no check runs, but its draft is still there. */
export const restoreRun = (run: QaqcRunState): QaqcRunState => ({ ...run, ...noRun });

/** Every edit is kept in the draft, and dates it. What was sent before no longer says it all. */
const edit = (
  run: QaqcRunState,
  changes: Partial<Pick<QaqcRunState, 'data' | 'racks' | 'description'>>,
): QaqcRunState => {
  const edited = { ...run, ...changes };
  return {
    ...edited,
    dataCache: edited.data,
    racksCache: edited.racks,
    checkDate: today(),
    cacheStore: run.store_id,
    cacheCheck: run.curentCheck?.db_id ?? null,
    sent: null,
  };
};

/** Brings the draft of this store to the front; that of the store before waits behind it. */
function turnTo(run: QaqcRunState, store_id: number, store_code?: string | null): QaqcRunState {
  const drafts = draftsOf(run);
  const own = drafts.find(({ cacheStore }) => cacheStore === store_id);
  return {
    ...run,
    ...(own ?? noDraft),
    storeCode: store_code ?? own?.storeCode ?? null,
    otherDrafts: drafts.filter((draft) => draft !== own),
    store_id,
  };
}

/** The inspector has finished a check: the one that runs, or one that waits since it could not be sent. */
const finish = (run: QaqcRunState, check: FinishedCheck): QaqcRunState => ({
  ...(run.curentCheck?.db_id === check.check_id ? edit(run, {}) : turnTo(run, check.store)),
  isFinished: true,
  sent: check,
  error: null,
});

const change = <Row extends { db_id: number }>(rows: readonly Row[], db_id: number, fields: Partial<Row>) =>
  rows.map((row) => (row.db_id === db_id ? { ...row, ...fields } : row));

export const editQuestion = (run: QaqcRunState, db_id: number, fields: Partial<RunQuestion>) =>
  edit(run, { data: change(run.data, db_id, fields) });

/** What the service asks by now, with what was said of it. Criteria that the inspector added are worded by them alone. */
const cachedOr = <Row extends { db_id: number }, Cached extends Row>(
  rows: readonly Row[],
  cache: readonly Cached[],
  fresh: Omit<Cached, keyof Row>,
) =>
  rows.map((row) => {
    const said = cache.find(({ db_id }) => db_id === row.db_id);
    return said && row.db_id < 0 ? said : ({ ...fresh, ...said, ...row } as Cached);
  });

/** The actions and the state of one kind of checklist; the patterns tell its names from the others'. */
export function createRunSlice<
  const Prefix extends string,
  const CreatorName extends `${string}*${string}`,
  const TypeName extends `${string}*${string}`,
>(prefix: Prefix, creatorName: CreatorName, typeName: TypeName, ownAnswers: Partial<RunQuestion> = {}) {
  const group = runGroup(prefix, creatorName, typeName);

  const reducer = group.common.createSlice<QaqcRunState>(initialRun, {
    START_REQUEST: (run, { store_id, store_code }) => ({
      ...turnTo(run, store_id, store_code),
      isLoading: true,
      errorStart: null,
    }),
    START_SUCCESS: (run, { data, racks, check_id, isAnew = false }) =>
      run.isLoading
        ? {
            ...run,
            data: cachedOr<ChecklistQuestion, RunQuestion>(data, run.dataCache, {
              check: false,
              enable: true,
              note: '',
              ...ownAnswers,
            }),
            racks: cachedOr<ChecklistRack, RunRack>(racks, run.racksCache, { check: false, type: 'rack' }),
            curentCheck: { db_id: check_id },
            cacheCheck: check_id,
            isFinished: run.isFinished && !isAnew,
            isTaken: run.isTaken && !isAnew,
            sent: isAnew ? null : run.sent,
            isAnew,
            errorStart: null,
            isLoading: false,
          }
        : run,
    START_FAILURE: (run, { data: message }) =>
      run.isLoading ? { ...run, isLoading: false, errorStart: { hasError: true, message } } : run,
    END_REQUEST: finish,
    END_SUCCESS: (run) => ({
      ...run,
      ...noDraft,
      checkDate: today(),
      error: { hasError: false },
      isLoading: false,
      showModal: false,
    }),
    END_FAILURE: (run, { data: message }) => ({
      ...run,
      isTaken: message === RECORDED_OTHERWISE,
      error: { hasError: true, message },
    }),
    CHECK_QUESTION: (run, { db_id, value }) => editQuestion(run, db_id, { check: value }),
    ENABLE_QUESTION: (run, { db_id, value }) => editQuestion(run, db_id, { enable: value }),
    ON_VALUE_CHANGE: (run, { db_id, text }) => editQuestion(run, db_id, { note: text }),
    DESCRIBE: (run, { text }) => edit(run, { description: text }),
    DROP_DRAFT: (run, { store_id }) => ({ ...turnTo(run, store_id), ...noDraft, store_id: run.store_id }),
    CHECK_RACK: (run, { db_id, value }) => edit(run, { racks: change(run.racks, db_id, { check: value }) }),
    RESET_STATE_BY_KEY: (run, fields) => {
      if (fields.key === 'state') return { ...run, ...noRun };
      if (fields.key === 'cache') return { ...run, ...noDraft };
      return { ...run, ...fields };
    },
  });

  return { ...group, reducer };
}
