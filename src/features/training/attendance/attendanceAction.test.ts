import { attendanceAction, getTextBtn } from './attendanceAction';

const attendee = (tracking_status: string) => ({ tracking_status }) as never;

test.each([
  ['CHECK IN', 'checkIn', null, ['reviewStoreCourse']],
  ['CHECK OUT', 'checkOut', attendee('Checked In'), []],
  ['ĐÁNH GIÁ', 'review', attendee('Completed'), ['reviewStoreCourse', 'other']],
  ['XEM ĐÁNH GIÁ', 'readReview', attendee('Completed'), ['other', 'reviewStoreCourse']],
  ['XEM ĐÁNH GIÁ', 'readReview', attendee('Completed'), null],
])('offers "%s"', (text, action, storeCourseAttendee, apiPermissions) => {
  expect(attendanceAction({ storeCourseAttendee, apiPermissions })).toBe(action);
  expect(getTextBtn({ storeCourseAttendee, apiPermissions })).toBe(text);
});
