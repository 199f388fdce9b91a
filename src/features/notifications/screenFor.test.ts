import type { PushNotification } from '@/platform/push.types';

import { readGraphqlNotification, readNotificationRecord, readPush } from './readNotification';
import { screenFor } from './screenFor';

type Data = { action_type?: number | string; action_id?: number | string } & Record<string, unknown>;

const push = (additionalData: Data) =>
  screenFor(readPush({ notificationId: 'sent-7', additionalData } as PushNotification));
const graphql = (data: Data, read = false) =>
  screenFor(
    readGraphqlNotification({
      db_id: 5,
      notification_id: 'sent-7',
      title: '{"en":"News","vi":"Tin"}',
      data: JSON.stringify(data),
      read,
    }),
  );
const rest = (attributes: Data, is_read = false) =>
  screenFor(readNotificationRecord({ id: 'record-5', notification_id: 'sent-7', attributes, is_read }));

const MAINTENANCE = 'STORE_MAINTAIN_DETAIL_NEW_SCREEN';
const HOTLINE = 'HOTLINE_REQUEST_DETAIL_NEW_SCREEN';
const MANAGERS_SHIFT = 'DetailWorkingShiftManagerScreen';
const TRAINING = 'DetailTrainingRegisterScreen';

test.each([
  // Type, and the screen opened by a push, by the main service's record, by the notification service's.
  [0, undefined, undefined, undefined],
  [1, 'WorkingShiftTab', 'WorkingShiftTab', 'WorkingShiftTab'],
  [2, MAINTENANCE, 'RequestDetail', MAINTENANCE],
  [3, 'ManageDayOffDetailScreen', 'ManageDayOffDetailScreen', 'ManageDayOffDetailScreen'],
  [4, 'DayOffDetailScreen', 'DayOffDetailScreen', 'DayOffDetailScreen'],
  [8, 'WHRequestDetail', 'WHRequestDetail', 'WHRequestDetail'],
  [10, MANAGERS_SHIFT, MANAGERS_SHIFT, MANAGERS_SHIFT],
  [11, 'DetailWorkingShiftScreen', 'DetailWorkingShiftScreen', 'DetailWorkingShiftScreen'],
  [12, TRAINING, TRAINING, TRAINING],
  [14, 'BI_DETAIL_REQUEST_SCREEN', 'BI_DETAIL_REQUEST_SCREEN', 'BI_DETAIL_REQUEST_SCREEN'],
  [16, HOTLINE, 'HotlineRequestDetail', HOTLINE],
  [99, undefined, undefined, undefined],
  [1234, undefined, undefined, undefined],
])('type %s', (action_type, ...expected) => {
  const data = { action_type, action_id: 9 };
  expect([push(data), graphql(data), rest(data)].map((screen) => screen?.screenName)).toEqual(expected);
});

test('each screen is given what it reads', () => {
  expect(rest({ action_type: 2, action_id: 9 })).toMatchObject({ item: { id: 9 } });
  expect(push({ action_type: 10, action_id: 9 })).toMatchObject({ db_id: 9 });
  expect(graphql({ action_type: 4, action_id: 9 })).toMatchObject({
    db_id: 9,
    id: 5,
    notification_id: 'sent-7',
  });
});

test('a type may be written as a text, except at the main service', () => {
  const data = { action_type: '12 ', action_id: 9 };
  expect(push(data)).toHaveProperty('screenName', 'DetailTrainingRegisterScreen');
  expect(rest(data)).toHaveProperty('screenName', 'DetailTrainingRegisterScreen');
  expect(graphql(data)).toBeUndefined();
});

test.each([
  ['7', 7],
  [7, 7],
  [undefined, undefined],
  [null, undefined],
  ['', undefined],
  ['abc', undefined],
  [0, undefined],
])('the record %p is opened as %p', (action_id, db_id) => {
  const data = { action_type: 11, action_id } as Data;
  expect(
    [push(data), graphql(data), rest(data)].map((screen) => screen && 'db_id' in screen && screen.db_id),
  ).toEqual(Array(3).fill(db_id));
});

test('time-keeping learns of a notification only while it is unread', () => {
  expect(rest({ action_type: 1 })).toMatchObject({ id: 'record-5', notification_id: 'sent-7' });
  expect(rest({ action_type: 1 }, true)).toEqual({ screenName: 'WorkingShiftTab' });
});

test('the main service may send a page to read', () => {
  const page = { screenName: 'NotificationWebViewScreen', title: 'News' };
  expect(graphql({ action_type: 0, action_url: 'https://a.vn', content_html: '<p>' })).toEqual({
    ...page,
    uri: 'https://a.vn',
  });
  expect(graphql({ content_html: '<p>' })).toEqual({ ...page, html: '<p>' });
  expect(rest({ action_url: 'https://a.vn' })).toBeUndefined();
});

test('texts that are not JSON are shown as they are', () => {
  const texts = (title: string | null) => readGraphqlNotification({ db_id: 1, title, data: 'no JSON' }).title;
  expect(['Tin mới', '{"vi":"Tin"}', '12', null].map(texts)).toEqual(['Tin mới', 'Tin', '12', '']);
});
