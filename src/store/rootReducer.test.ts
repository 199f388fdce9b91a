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
