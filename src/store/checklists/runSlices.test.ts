import { actions } from '../actions';
import type { ActionRecord } from '../kit/createSliceKit';
import { restoreRun } from './createRunSlice';
import { draftFor } from './drafts';
import { newStoreAudit, newStoreTasks, storeCheck } from './runSlices';

const STORE = 4;
const question = (db_id: number) => ({
  db_id,
  name: `Tiêu chí ${db_id}`,
  category_id: 1,
  storeQualityControlCategory: { name: 'Vệ sinh' },
});
const start = (store_id: number) => [
  actions.qaqcStartRequest({ store_id }),
  actions.qaqcStartSuccess({
    check_id: 90,
    data: [question(1), question(2)],
    racks: [{ db_id: 5, file_name: 'Kệ A', file: 'a.pdf' }],
  }),
];
const leave = actions.qaqcResetStateByKey({ key: 'state' });

const { reducer } = storeCheck;
const play = (...records: ActionRecord[]) => records.reduce(reducer, reducer(undefined));

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 0, 31, 9) }));
afterEach(() => jest.useRealTimers());

const unfinished = () =>
  play(
    ...start(STORE),
    actions.qaqcCheckQuestion({ db_id: 2, value: true }),
    actions.qaqcOnValueChange({ db_id: 2, text: 'Sạch' }),
  );
const interrupted = () => reducer(unfinished(), leave);
const finished = { store: STORE, check_id: 90, questions: [], racks: [], description: '' };

describe('an interrupted check', () => {
  const goesOn = { check: true, note: 'Sạch' };
  const startsAnew = { check: false, enable: true, note: '' };

  test.each([
    ['goes on at the same store on the same day', () => {}, [], STORE, goesOn],
    ['starts anew at another store', () => {}, [], STORE + 1, startsAnew],
    ['starts anew on another day', () => jest.setSystemTime(new Date(2026, 1, 1, 8)), [], STORE, startsAnew],
    ['goes on after midnight', () => jest.setSystemTime(new Date(2026, 1, 1, 1)), [], STORE, goesOn],
    [
      'waits for days once it was finished, until the service has it',
      () => jest.setSystemTime(new Date(2026, 1, 3, 8)),
      [
        actions.qaqcEndRequest(finished),
        actions.qaqcEndFailure({ data: 'Lỗi kết nối' }),
        actions.qaqcCheckQuestion({ db_id: 1, value: true }),
      ],
      STORE,
      goesOn,
    ],
    ['starts anew once it was sent', () => {}, [actions.qaqcEndSuccess({ data: true })], STORE, startsAnew],
  ])('%s', (_, wait, between, store, answers) => {
    const left = [...between, leave].reduce(reducer, unfinished());
    wait();
    expect(draftFor(left, store) !== undefined).toBe(answers === goesOn);
    expect(start(store).reduce(reducer, left).data[1]).toMatchObject(answers);
  });

  test('waits for its store while another one is checked', () => {
    const next = [
      ...start(STORE + 1),
      actions.qaqcCheckQuestion({ db_id: 1, value: true }),
      actions.qaqcEndSuccess({ data: true }),
      leave,
    ];
    const left = next.reduce(reducer, interrupted());
    expect(draftFor(left, STORE + 1)).toBeUndefined();
    expect(start(STORE).reduce(reducer, left).data).toMatchObject([startsAnew, goesOn]);
  });

  test('goes on with what the service asks by now, and with all that the inspector wrote', () => {
    const open = (name: string, file: string) => [
      actions.nsoQaqcStartRequest({ store_id: STORE }),
      actions.nsoQaqcStartSuccess({
        check_id: 90,
        data: [
          { ...question(1), name },
          { db_id: -1, name: '' },
        ],
        racks: [{ db_id: 5, file_name: 'Kệ A', file }],
      }),
    ];
    const run = [
      ...open('Có 10 đèn', 'a.pdf'),
      actions.nsoQaqcOnValueChange({ db_id: 1, text: 'Thiếu 1' }),
      actions.nsoQaqcOnValueChangeItemCustom({ db_id: -1, name: 'Cửa sạch' }),
      actions.nsoQaqcResetStateByKey({ key: 'state' }),
      ...open('Có 20 đèn', 'b.pdf'),
    ].reduce(newStoreTasks.reducer, newStoreTasks.reducer(undefined));
    expect(run).toMatchObject({
      data: [{ name: 'Có 20 đèn', note: 'Thiếu 1' }, { name: 'Cửa sạch' }],
      racks: [{ file: 'b.pdf' }],
    });
  });

  test('goes on after the app was closed, without the flags of the last run', () => {
    const running = play(...start(STORE), actions.qaqcCheckQuestion({ db_id: 1, value: true }));
    const saved = { ...running, isLoading: true, showModal: true };
    const restored = restoreRun(JSON.parse(JSON.stringify(saved)) as typeof saved);
    expect(restored).toMatchObject({ isLoading: false, showModal: false, data: [], curentCheck: null });
    expect(start(STORE).reduce(reducer, restored).data[0]).toMatchObject({ check: true });
  });
});

test.each([
  ['a tick', storeCheck, actions.qaqcCheckQuestion({ db_id: 1, value: true })],
  ['a criterion that does not apply', storeCheck, actions.qaqcEnableQuestion({ db_id: 1, value: false })],
  ['a note', storeCheck, actions.qaqcOnValueChange({ db_id: 1, text: 'Bụi' })],
  ['a rack', storeCheck, actions.qaqcCheckRack({ db_id: 5, value: true })],
  ['a score', newStoreAudit, actions.auditNSOChangePoint({ db_id: 1, value: 3 })],
  ['an own criterion', newStoreTasks, actions.nsoQaqcOnValueChangeItemCustom({ db_id: 1, name: 'Đèn' })],
])('%s is kept in the draft, which bears the day', (_, { reducer }, edit) => {
  const running = play(...start(STORE));
  const edited = reducer(running, edit);
  expect([edited.data, edited.racks]).not.toEqual([running.data, running.racks]);
  expect(edited).toMatchObject({
    dataCache: edited.data,
    racksCache: edited.racks,
    checkDate: '31-01-2026',
  });
});

test('a failed end keeps every answer', () => {
  const running = play(...start(STORE), actions.qaqcCheckQuestion({ db_id: 1, value: true }));
  expect(reducer(running, actions.qaqcEndFailure({ data: 'Mất kết nối' }))).toEqual({
    ...running,
    error: { hasError: true, message: 'Mất kết nối' },
  });
});

test('a start that is answered after its screen closed opens no check', () => {
  const [request, success] = start(STORE);
  const closed = play(request!, leave);
  expect(reducer(closed, success!)).toBe(closed);
});
