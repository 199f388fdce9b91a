import { act, renderHook } from '@testing-library/react-native';

import { createAppStore } from '@/data/createAppStore';
import { askForDispalayOverOtherAppsPermission } from '@/platform/overlayPermission';
import { actions } from '@/store/actions';

import { inStore } from '../../../jest/inStore';
import { useOverlayQuestion } from './useOverlayQuestion';

jest.mock('@/platform/os', () => ({ os: 'android' }));
jest.mock('@/platform/overlayPermission', () => ({
  askForDispalayOverOtherAppsPermission: jest.fn().mockResolvedValue(true),
}));

beforeEach(() => jest.mocked(askForDispalayOverOtherAppsPermission).mockClear());

const openHome = (store = createAppStore()) => {
  store.dispatch(actions.appSetProps({ showLoading: false, error: null }));
  renderHook(useOverlayQuestion, inStore(store));
  return store;
};

test.each([
  ['Cho phép', true],
  ['Không', false],
])('whoever answers "%s" is not asked again', async (answer, isEnableOverlay) => {
  const store = openHome();
  const buttons = store.getState().app.error?.buttons;
  await act(async () => buttons?.find(({ text }) => text === answer)?.onPress?.());
  expect(store.getState().permissionOverlay).toEqual({ isEnableOverlay });
  expect(askForDispalayOverOtherAppsPermission).toHaveBeenCalledTimes(isEnableOverlay ? 1 : 0);

  openHome(store);
  expect(store.getState().app.error).toBeNull();
});
