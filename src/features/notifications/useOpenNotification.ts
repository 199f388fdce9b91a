import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';

import { sharedQueries } from '@/data/sharedQueries';
import { isInUse } from '@/navigation/useBackPress';
import { useOverlay } from '@/navigation/useOverlay';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import { actions } from '@/store/actions';
import { useAppSelector, type AppAction } from '@/store/hooks';
import type { Replacement, ScreenRequest } from '@/store/nav/navActions';
import { screensOf } from '@/store/nav/router';
import type { RootState } from '@/store/rootReducer';

import type { AppNotification } from './AppNotification';
import { actionTypeOf, screenFor } from './screenFor';

const TOTES_BROUGHT = 17;

const hasAlert = ({ showLoading, error }: RootState['app']) => showLoading && error !== null;

/** Leads from a notification to what it is about. One that is only to be read goes to `show`. */
export function useOpenNotification(show: (notification: AppNotification) => void) {
  const { getState, dispatch } = useStore<RootState, AppAction>();
  /** The latest to be opened: what an earlier one is about comes too late to lie above it. */
  const latest = useRef<AppNotification>(null);
  const { busy, tell, tellFailure } = useOverlay();
  const whenOnTop = useWhenOnTop();

  /**
   * What opens once an open message has been read, or a question answered: they are about the page below, and their
   * buttons may close that with all above it.
   */
  const next = useRef<ScreenRequest>(null);

  function openNext() {
    if (!next.current) return;
    const { screenName, ...params } = next.current;
    next.current = null;
    const onTop = screensOf(getState().nav).at(-1)!;
    // What lies open may show this record as it was. It makes way; where somebody is at work in it, a new one opens above.
    const isAlike = screenName === onTop.routeName;
    dispatch(
      isAlike && !isInUse(onTop.key)
        ? actions.replaceScreen({ routeName: screenName, params } as Replacement)
        : actions.navChangeScreen({
            screenName,
            ...params,
            ...(isAlike && { openedAt: Date.now() }),
          } as ScreenRequest),
    );
  }

  const isAlertOpen = useAppSelector(({ app }) => hasAlert(app));
  const onAnswered = useEffectEvent(openNext);
  useEffect(() => {
    if (!isAlertOpen) onAnswered();
  }, [isAlertOpen]);

  function open(screen: ScreenRequest) {
    next.current = screen;
    if (!hasAlert(getState().app)) openNext();
  }

  async function openTotes(notification: AppNotification) {
    const notify_action_id = String(notification.action?.action_id ?? '');
    const isOvertaken = () => latest.current !== notification;
    try {
      const answer = await busy(
        sharedQueries.transporterDeliveryTotesWaitingConfirmQuery({ notify_action_id }),
      );
      if (isOvertaken()) return;
      const data = answer.transporterDeliveryTotesWaitingConfirmQuery;
      // The store has confirmed them by now.
      if (!data) return tell({ message: 'Không có dữ liệu', button: 'OK' });
      whenOnTop(() => open({ screenName: 'TOTE_INFO', data: { data, notify_action_id } }));
    } catch (error) {
      if (!isOvertaken()) tellFailure(error, { fallback: 'Không có dữ liệu' });
    }
  }

  return (notification: AppNotification) => {
    const { action } = notification;
    if (!action) return;
    latest.current = notification;
    if (actionTypeOf(notification) === TOTES_BROUGHT) return void openTotes(notification);
    const screen = screenFor(notification);
    if (screen) open(screen);
    else show(notification);
  };
}
