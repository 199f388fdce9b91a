import { dateText } from '@/components/utils/dateText';

export interface PlacedCourse {
  readonly location_id?: string | null;
  readonly room_name?: string | null;
}

export interface TimedCourse {
  readonly start_time?: string | null;
  readonly end_time?: string | null;
}

type Known<Course> = Course | null | undefined;

/** "HCM001 - Phòng 2" */
export const roomText = (course: Known<PlacedCourse>) =>
  [course?.location_id, course?.room_name].filter(Boolean).join(' - ');

/** From when to when a class runs; a time that is not known leaves its side empty. */
export const timeText = (course: Known<TimedCourse>, startFormat = 'HH:mm', endFormat = startFormat) =>
  course?.start_time || course?.end_time
    ? `${dateText(course.start_time, startFormat)} - ${dateText(course.end_time, endFormat)}`
    : '';
