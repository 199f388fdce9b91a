import { storage } from '@/platform/storage';

import { actions } from './actions';
import { keepSaved } from './persistence';
import { rootReducer } from './rootReducer';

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
];

const state = rootReducer(undefined, { type: '', payload: {} });

test('the state has these slices, in this order', () => {
  expect(Object.keys(state).join(' ')).toBe(
    'nav user app request checksum checksumUpdate productDetail qaqc qaqcHistory qaqcHistoryDetail ' +
      'notification order survey surveyDetail report dayOff training requestWH requestHotline ' +
      'requestReportOOS auditQaqc asmQaqc aspQaqc barcodeWH auditNSO permissionOverlay checksumNew ' +
      'transposter nsoQaqc requestCS productSurvey menuHome cashReducer cluster pog',
  );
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
  expect(Object.keys(JSON.parse(storage.get('root') ?? '{}') as object)).toEqual(kept);
});

test('an action that no slice handles leaves the very same state', () => {
  expect(rootReducer(state, actions.checkInTrackingRequest())).toBe(state);
  expect(rootReducer(state, actions.handerError({ ret: { status: 401 } }))).toBe(state);
});

test('the same employee finds their drafts after signing in again, another one finds nothing', () => {
  const totes = { barcodesIn: [{ tote_id: 'T1' }] };
  const after = (db_id: number) =>
    [
      actions.saveUser({ db_id: 1 }),
      actions.setListBarCodeToteIn(totes),
      actions.notificationCountSuccess({ data: 3 }),
      actions.saveEnableOverlay({ isEnabled: true }),
      actions.removeUser(),
      actions.saveUser({ db_id }),
    ].reduce(rootReducer, state);

  expect(after(1)).toMatchObject({ transposter: totes, notification: { count: 3 } });
  expect(after(2)).toMatchObject({
    transposter: { barcodesIn: [] },
    notification: { count: 0 },
    permissionOverlay: { isEnableOverlay: true },
  });
});
