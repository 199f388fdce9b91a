import { sessionDialog } from '@/data/sessionDialog';

import { actions } from '../actions';
import type { ActionRecord } from '../kit/createSliceKit';
import { appReducer } from './appSlice';

const after = (...steps: ActionRecord[]) => steps.reduce(appReducer, appReducer(undefined));

test('nothing but its own way out takes the dialog of an ended session away', () => {
  const expired = actions.appSetProps(sessionDialog(401));
  const lateFailure = actions.appSetProps({ showLoading: true, error: { message: 'Lỗi kết nối' } });
  const lateEnd = actions.appSetProps({ showLoading: false, error: null });

  expect(after(expired, lateFailure, lateEnd)).toMatchObject(sessionDialog(401));
  expect(after(expired, actions.changeStateLoading({ showLoading: false })).showLoading).toBe(true);
  expect(after(expired, actions.appSetProps({ key: 'state' }))).toMatchObject({
    showLoading: false,
    error: null,
  });
});

test('a reset forgets what was shown, not what the phone is', () => {
  const handset = after(actions.checkScanDevice({ data: true }), actions.appSetProps({ showLoading: true }));
  expect(appReducer(handset, actions.appSetProps({ key: 'state' }))).toMatchObject({
    showLoading: false,
    isDeviceScaner: true,
  });
});

test('an alert that is closed leaves the other one open', () => {
  const both = [
    actions.appSetProps({ showLoading: true, error: { message: 'Lỗi kết nối' } }),
    actions.appSetProps({ showLoading: true, locationError: { message: 'Không tìm được cửa hàng' } }),
  ];
  const closeError = actions.appSetProps({ showLoading: false, error: null });
  const closeLocationError = actions.appSetProps({ showLoading: false, locationError: null });
  expect(after(...both, closeError).showLoading).toBe(true);
  expect(after(...both, closeLocationError).showLoading).toBe(true);
  expect(after(...both, closeError, closeLocationError).showLoading).toBe(false);
});

test('an alert that comes above another one leaves it there, unless it says the same', () => {
  const show = (message: string) => actions.appSetProps({ showLoading: true, error: { message } });
  const close = actions.appSetProps({ showLoading: false, error: null });
  const shown = [show('Tạo thành công'), show('Lỗi kết nối'), show('Lỗi kết nối')];
  expect(after(...shown).error?.message).toBe('Lỗi kết nối');
  expect(after(...shown, close)).toMatchObject({ showLoading: true, error: { message: 'Tạo thành công' } });
  expect(after(...shown, close, close)).toMatchObject({ showLoading: false, error: null });
});

test('a job lowers only the overlay that it raised itself', () => {
  const state = after(
    actions.beginBusy({ id: 1 }),
    actions.beginBusy({ id: 2 }),
    actions.endBusy({ id: 1 }),
    actions.endBusy({ id: 1 }),
  );
  expect(state.busy).toEqual([2]);
});
