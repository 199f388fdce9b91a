import { storage } from '@/platform/storage';

import { actions } from './actions';
import { keepSaved, readSavedState } from './persistence';
import { rootReducer, type RootState } from './rootReducer';

const kept = [
  'user',
  'qaqc',
  'survey',
  'surveyDetail',
  'dayOff',
  'training',
  'auditQaqc',
  'asmQaqc',
  'aspQaqc',
  'barcodeWH',
  'auditNSO',
  'permissionOverlay',
  'checksumNew',
  'transposter',
  'nsoQaqc',
  'productSurvey',
  'menuHome',
  'cashReducer',
  'cluster',
  'pog',
  'lastHome',
  'parked',
];

const begunAnew = [
  'nav',
  'app',
  'request',
  'checksum',
  'checksumUpdate',
  'productDetail',
  'qaqcHistory',
  'qaqcHistoryDetail',
  'notification',
  'order',
  'report',
  'requestWH',
  'requestHotline',
  'requestReportOOS',
  'requestCS',
];

const state = rootReducer(undefined, { type: '', payload: {} });

test('the state has these slices', () => {
  expect(new Set(Object.keys(state))).toEqual(new Set([...kept, ...begunAnew]));
});

test('what an employee would miss after a restart is saved, and nothing else', () => {
  let changed = () => {};
  const flush = keepSaved({
    getState: () => state,
    subscribe: (listener) => {
      changed = listener;
      return () => {};
    },
  });
  changed();
  flush();
  expect(new Set(Object.keys(JSON.parse(storage.get('root') ?? '{}') as object))).toEqual(
    new Set([...kept, 'edition']),
  );
});

test('a slice that joins late takes the action it joins with', () => {
  const opened = rootReducer(undefined, { type: '@@redux/INIT', payload: {} });
  expect(opened).not.toHaveProperty('cluster');
  const dataCache = [{ db_id: 1 } as never];
  expect(rootReducer(opened, actions.qaqcResetStateByKey({ dataCache })).qaqc.dataCache).toBe(dataCache);
});

test('an action that no slice handles leaves the very same state', () => {
  expect(rootReducer(state, actions.checkInTrackingRequest())).toBe(state);
  expect(rootReducer(state, actions.handerError({ ret: { status: 401 } }))).toBe(state);
});

describe('two employees share a phone', () => {
  const [mai, hung] = [1, 2];
  const signIn = (db_id: number) => actions.saveUser({ db_id, access_token: `token of ${db_id}` });
  const totes = { barcodesIn: [{ tote_id: 'T1' }] };
  const question = { db_id: 5, name: 'Sàn sạch', storeQualityControlCategory: { name: 'Vệ sinh' } };
  const work = [
    signIn(mai),
    actions.setListBarCodeToteIn(totes),
    actions.qaqcStartRequest({ store_id: 4 }),
    actions.qaqcStartSuccess({ check_id: 9, data: [question], racks: [] }),
    actions.qaqcCheckQuestion({ db_id: 5, value: true }),
    actions.surveysFormDetailSuccess({
      data: { db_id: 8, surveyQuestions: [{ db_id: 1, type: 2 }] } as never,
    }),
    actions.surveysFormDetailOnValueChange({ question_id: 1, text: 'Cảm ơn' }),
    actions.notificationCountSuccess({ data: 3 }),
    actions.saveEnableOverlay({ isEnabled: true }),
    actions.removeUser(),
  ];
  const restart = (saved: RootState) => {
    storage.set({ root: JSON.stringify(saved) });
    return rootReducer(readSavedState(), { type: '', payload: {} });
  };
  const unsent = {
    transposter: totes,
    qaqc: { dataCache: [{ db_id: 5, check: true }], cacheStore: 4 },
    surveyDetail: { surveyQuestions: [{ custom_answers: ['Cảm ơn'] }] },
  };
  const nothing = {
    transposter: { barcodesIn: [] },
    qaqc: { dataCache: [] },
    surveyDetail: { surveyQuestions: [] },
    notification: { count: 0 },
  };

  test('who signs in again goes on where they were', () => {
    const back = [...work, signIn(mai)].reduce(rootReducer, state);
    expect(back).toMatchObject({ ...unsent, notification: { count: 3 } });
  });

  test('a colleague finds none of it, and its owner all, also after a restart', () => {
    const colleague = restart([...work, signIn(hung)].reduce(rootReducer, state));
    expect(colleague).toMatchObject({ ...nothing, permissionOverlay: { isEnableOverlay: true } });
    expect(JSON.stringify(colleague.parked)).not.toContain('token');

    const back = [actions.removeUser(), signIn(mai)].reduce(rootReducer, colleague);
    expect(back).toMatchObject(unsent);
    expect(back.parked).not.toHaveProperty(String(mai));
    expect([actions.removeUser(), signIn(hung)].reduce(rootReducer, back)).toMatchObject(nothing);
  });
});

test('what the phone has saved is there from the start, also where nobody has signed in', () => {
  const saved = { permissionOverlay: { isEnableOverlay: false }, nav: state.nav };
  expect(rootReducer(saved, { type: '@@redux/INIT', payload: {} })).toMatchObject(saved);
});
