import { useStore } from 'react-redux';
import { graphql } from 'relay-runtime';

import type { LogoutMutation } from '@/__generated__/LogoutMutation.graphql';
import { useOnChange } from '@/components/utils/useOnChange';
import { APIConstants, ROOT_LINK } from '@/config/settings';
import { currentSession } from '@/data/authFailure';
import { RemoveDeviceTokenApi } from '@/data/calls/RemoveDeviceTokenApi';
import { runOperation } from '@/data/graphql/runOperation';
import { os } from '@/platform/os';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { holdsUnsentWork } from '@/store/ownWork';
import type { RootState } from '@/store/rootReducer';
import { useOverlay } from '@/navigation/useOverlay';

const mutation = graphql`
  mutation LogoutMutation($device_token: String!, $source: OrderSourceEnum) {
    updateUserNotificationToken(device_token: $device_token, action: logout, source: $source)
    erpLogout
  }
`;

/** Nobody waits for the directory, and nothing depends on what it answers. */
const leaveDirectory = () =>
  import('@/data/directory/endDirectorySession').then(({ endDirectorySession }) => endDirectorySession());

const QUESTION = 'Bạn muốn thoát tài khoản này';
/** What waits for its owner can't be sent from another phone. */
const QUESTION_WITH_WORK = `${QUESTION}?\n\nBạn còn việc chưa gửi. Việc đó chỉ có trên máy này và chờ đến khi bạn đăng nhập lại tại đây.`;

/** How long somebody who wants to go waits for services that keep silent. */
const PATIENCE = 10_000;

/** Asks, tells the services that this phone is nobody's any more, and signs out whatever they answer. */
export function useSignOut() {
  const { deviceToken = '', hasDirectorySession, modeDev } = useAppSelector((state) => state.user);
  const { getState } = useStore<RootState>();
  const dispatch = useAppDispatch();
  const { busy, ask } = useOverlay();

  async function leave() {
    const session = currentSession();
    // The dialog of an ended session may lead out meanwhile, and somebody else in.
    const isStillIn = () => session === currentSession();

    async function tellServices() {
      if (deviceToken) await RemoveDeviceTokenApi({ device_token: deviceToken }).catch(() => {});
      if (!isStillIn()) return;
      const source = os === 'ios' ? 'IOS' : 'Android';
      await runOperation<LogoutMutation>(mutation, { device_token: deviceToken, source }).catch(() => {});
    }

    let patience: ReturnType<typeof setTimeout> | undefined;
    const tooLate = new Promise((resolve) => (patience = setTimeout(resolve, PATIENCE)));
    await busy(Promise.race([tellServices(), tooLate]));
    clearTimeout(patience);
    if (isStillIn()) dispatch(actions.removeUser());
  }

  // The test service and the live one don't know each other's sessions.
  useOnChange(modeDev, (isTest) => {
    ROOT_LINK.API_URL = isTest ? APIConstants.API_TEST_URL : APIConstants.API_LIVE_URL;
    void leave();
  });

  function signOut() {
    dispatch(actions.menuClearRequest());
    if (hasDirectorySession) leaveDirectory().catch(() => {});
    void leave();
  }

  return () =>
    ask({
      title: 'Đăng xuất',
      message: holdsUnsentWork(getState()) ? QUESTION_WITH_WORK : QUESTION,
      yes: 'Có',
      no: 'Không',
      suggests: 'no',
      onYes: signOut,
    });
}
