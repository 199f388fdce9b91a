import { takeEvery, takeLatest } from 'redux-saga/effects';
import { graphql } from 'relay-runtime';

import type { countAppNotificationQuery } from '@/__generated__/countAppNotificationQuery.graphql';
import type { getNotificationQuery } from '@/__generated__/getNotificationQuery.graphql';
import type { readUserNotificationMutation } from '@/__generated__/readUserNotificationMutation.graphql';
import { actions, types } from '@/store/actions';

import { postOperation } from '../graphql/postOperation';
import { serve } from './serve';

const getNotification = postOperation<getNotificationQuery>(graphql`
  query getNotificationQuery($limit: Int, $page: Int) {
    appNotification(limit: $limit, page: $page) {
      db_id
      notification_id
      title
      subtitle
      content
      data
      url
      icon
      read
      pushed_at
      image
    }
  }
`);

const putReadNptification = postOperation<readUserNotificationMutation>(graphql`
  mutation readUserNotificationMutation($id: String, $notification_id: String) {
    readUserNotification(id: $id, notification_id: $notification_id)
  }
`);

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
