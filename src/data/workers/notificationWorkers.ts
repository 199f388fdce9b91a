import { takeEvery, takeLatest } from 'redux-saga/effects';
import { graphql } from 'relay-runtime';

import type { countAppNotificationQuery } from '@/__generated__/countAppNotificationQuery.graphql';
import { actions, types } from '@/store/actions';

import { postOperation } from '../graphql/postOperation';
import { sharedMutations } from '../sharedMutations';
import { sharedQueries } from '../sharedQueries';
import { serve } from './serve';

const countNotification = postOperation<countAppNotificationQuery>(graphql`
  query countAppNotificationQuery {
    countAppNotification(unread: 1) {
      count
    }
  }
`);

const countUnread = serve({
  call: () => countNotification({}),
  success: ({ countAppNotification: unread }) =>
    unread ? actions.notificationCountSuccess({ data: unread.count }) : [],
  // The badge simply keeps its number.
  failure: () => [],
});

/** No screen sends these requests: the notification centres ask the same by themselves. */
export const notificationWorkers = [
  takeLatest(
    types.NOTIFICATION_MARK_ALL_READ,
    serve({
      call: () => sharedMutations.NotificationMarkReadMutation({}),
      success: ({ readUserNotification }, payload: object) =>
        readUserNotification ? actions.notificationReadScuccess(payload) : [],
      failure: () => [],
    }),
  ),
  takeLatest(
    types.NOTIFICATION_GET_LIST_REQUEST,
    serve({
      call: sharedQueries.NotificationQuery,
      success: ({ appNotification }) => actions.notifyGetListSuccess({ data: appNotification ?? [] }),
      failure: (data) => actions.notifyGetListFailure({ data }),
    }),
  ),
  takeLatest(types.NOTIFICATION_COUNT_REQUEST, countUnread),
  takeEvery(types.NOTIFICATION_READ_SUCCESS, countUnread),
];
