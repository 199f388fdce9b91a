import { sharedQueries } from '@/data/sharedQueries';
import { useOverlay } from '@/navigation/useOverlay';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Replacement, ScreenRequest } from '@/store/nav/navActions';
import { screensOf } from '@/store/nav/router';

import type { AppNotification } from './AppNotification';
import { actionTypeOf, screenFor } from './screenFor';

const TOTES_BROUGHT = 17;

/** Leads from a notification to what it is about. One that is only to be read goes to `show`. */
export function useOpenNotification(show: (notification: AppNotification) => void) {
  const screenOnTop = useAppSelector(({ nav }) => screensOf(nav).at(-1)?.routeName);
  const dispatch = useAppDispatch();
  const { busy, tell, tellFailure } = useOverlay();
  const whenOnTop = useWhenOnTop();

  function open({ screenName, ...params }: ScreenRequest) {
    // The same screen may lie open with another record, which would stay there.
    dispatch(
      screenName === screenOnTop
        ? actions.replaceScreen({ routeName: screenName, params } as Replacement)
        : actions.navChangeScreen({ screenName, ...params } as ScreenRequest),
    );
  }

  async function openTotes(notify_action_id: string) {
    try {
      const answer = await busy(
        sharedQueries.transporterDeliveryTotesWaitingConfirmQuery({ notify_action_id }),
      );
      const data = answer.transporterDeliveryTotesWaitingConfirmQuery;
      // The store has confirmed them by now.
      if (!data) return tell({ message: 'Không có dữ liệu', button: 'OK' });
      whenOnTop(() => open({ screenName: 'TOTE_INFO', data: { data, notify_action_id } }));
    } catch (error) {
      tellFailure(error, { fallback: 'Không có dữ liệu' });
    }
  }

  return (notification: AppNotification) => {
    const { action } = notification;
    if (!action) return;
    if (actionTypeOf(notification) === TOTES_BROUGHT) return void openTotes(String(action.action_id ?? ''));
    const screen = screenFor(notification);
    if (screen) open(screen);
    else show(notification);
  };
}
