import type { StoreCourse } from '../attendance/todaysCourses';

/** Where a class is held: its store and its room. */
export const coursePlace = ({ location_id, room_id }: Pick<StoreCourse, 'location_id' | 'room_id'>) =>
  [location_id, room_id].filter(Boolean).join(' - ');
