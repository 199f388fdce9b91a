import type { Employee } from '../../world/employees';
import type { Course, Trainer } from './createTraining';

export interface Page {
  page?: number | null;
  limit?: number | null;
}

export const includes = (text: string, part?: string | null) =>
  text.toLowerCase().includes((part ?? '').trim().toLowerCase());

/** By name or employee ID. */
export const isCalled = ({ name, employee_id }: Employee, part?: string | null) =>
  includes(name, part) || includes(employee_id, part);

export const isTrainerCalled = ({ name, user }: Trainer, part?: string | null) =>
  user ? isCalled(user, part) : includes(name, part);

export const byStart = (a: { course: Course }, b: { course: Course }) =>
  a.course.start_time.localeCompare(b.course.start_time);

/** Within a month of this year. */
export const isInMonth = ({ start_time }: Course, month: number, year: number) =>
  start_time.startsWith(`${year}-${String(month).padStart(2, '0')}`);
