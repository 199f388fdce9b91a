import { graphql } from 'relay-runtime';

import type { LogoutMutation } from '@/__generated__/LogoutMutation.graphql';
import { Colors } from '@/components/theme/Colors';
import { RemoveDeviceTokenApi } from '@/data/calls/RemoveDeviceTokenApi';
import { runOperation } from '@/data/graphql/runOperation';
import { os } from '@/platform/os';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { useOverlay } from '../overlays/useOverlay';

const mutation = graphql`
  mutation LogoutMutation($device_token: String!, $source: OrderSourceEnum) {
    updateUserNotificationToken(device_token: $device_token, action: logout, source: $source)
    erpLogout
  }
`;

/** Nobody waits for the directory, and nothing depends on what it answers. */
async function leaveDirectory() {
  const { endDirectorySession } = await import('@/data/directory/endDirectorySession');
  await endDirectorySession().catch(() => {});
}

/** Asks, tells the services that this phone is nobody's any more, and signs out whatever they answer. */
export function useSignOut() {
  const { deviceToken = '', hasDirectorySession } = useAppSelector((state) => state.user);
  const dispatch = useAppDispatch();
  const { busy, ask } = useOverlay();

  async function tellServices() {
    if (deviceToken) await RemoveDeviceTokenApi({ device_token: deviceToken }).catch(() => {});
    const source = os === 'ios' ? 'IOS' : 'Android';
    await runOperation<LogoutMutation>(mutation, { device_token: deviceToken, source }).catch(() => {});
  }

  async function signOut() {
    dispatch(actions.menuClearRequest());
    if (hasDirectorySession) void leaveDirectory();
    await busy(tellServices());
    dispatch(actions.removeUser());
  }

  return () =>
    ask({
      title: 'Đăng xuất',
      message: 'Bạn muốn thoát tài khoản này',
      yes: 'Có',
      no: 'Không',
      yesColor: Colors.warm_grey,
      noColor: Colors.blue,
      onYes: () => void signOut(),
    });
}
