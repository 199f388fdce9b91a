import type { PushNotification } from '@/platform/push.types';

import { createActionGroup, payload } from '../kit/createActionGroup';
import { mergeFields, type Changes } from '../kit/resetByKey';
import { emptyList, type ListSliceState } from '../lists/createListSlice';

export interface NotificationState extends ListSliceState<{ db_id: number }> {
  /** Unread notifications, shown as the badge. */
  count: number;
  /** The last push that arrived while the app was open. */
  newNotify: PushNotification | null;
}

export const notificationGroup = createActionGroup(
  'Notification',
  {
    notificationReset: ['NOTIFICATION_SET_PROPS', payload<Changes<NotificationState>>],
    notifyGetListRequest: ['NOTIFICATION_GET_LIST_REQUEST', payload<{ limit?: number; page?: number }>],
    notifyGetListSuccess: ['NOTIFICATION_GET_LIST_SUCCESS', payload<{ data: readonly unknown[] | null }>],
    notifyGetListFailure: ['NOTIFICATION_GET_LIST_FAILURE', payload<{ data: string }>],
    notifyGetListRefreshing: ['NOTIFICATION_GET_LIST_REFRESHING'],
    notificationReadScuccess: ['NOTIFICATION_READ_SUCCESS', payload<object>],
    notificationCountRequest: ['NOTIFICATION_COUNT_REQUEST'],
    notificationCountSuccess: ['NOTIFICATION_COUNT_SUCCESS', payload<{ data: number }>],
    notificationMarkAllRead: ['NOTIFICATION_MARK_ALL_READ', payload<object>],
  },
  ['NOTIFICATION_SET_COUNT'],
);

const initialState: NotificationState = {
  ...emptyList,
  count: 0,
  newNotify: null,
};

export const notificationReducer = notificationGroup.createSlice<NotificationState>(initialState, {
  NOTIFICATION_SET_PROPS: mergeFields(initialState),
  NOTIFICATION_COUNT_SUCCESS: (state, { data }) => ({ ...state, count: data }),
});
