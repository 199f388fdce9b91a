import { takeEvery, takeLatest } from 'redux-saga/effects';
import { graphql } from 'relay-runtime';

import type { countAppNotificationQuery } from '@/__generated__/countAppNotificationQuery.graphql';
import type { NotificationMarkReadMutation } from '@/__generated__/NotificationMarkReadMutation.graphql';
import type { NotificationQuery } from '@/__generated__/NotificationQuery.graphql';
import { actions, types } from '@/store/actions';

import { markReadMutation, notificationQuery } from '../calls/notifications';
import { postOperation } from '../graphql/postOperation';
import { serve } from './serve';

const getNotification = postOperation<NotificationQuery>(notificationQuery);
const putReadNptification = postOperation<NotificationMarkReadMutation>(markReadMutation);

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

export const notificationWorkers = [
  takeLatest(
    types.NOTIFICATION_MARK_ALL_READ,
    serve({
      call: () => putReadNptification({}),
      success: ({ readUserNotification }, payload: object) =>
        readUserNotification ? actions.notificationReadScuccess(payload) : [],
      failure: () => [],
    }),
  ),
  takeLatest(
    types.NOTIFICATION_GET_LIST_REQUEST,
    serve({
      call: getNotification,
      success: ({ appNotification }) => actions.notifyGetListSuccess({ data: appNotification ?? [] }),
      failure: (data) => actions.notifyGetListFailure({ data }),
    }),
  ),
  takeLatest(types.NOTIFICATION_COUNT_REQUEST, countUnread),
  takeEvery(types.NOTIFICATION_READ_SUCCESS, countUnread),
];
