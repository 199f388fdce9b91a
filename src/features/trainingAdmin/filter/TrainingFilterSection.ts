import type { RegistrationFilter } from './RegistrationFilter';

/** A criterion whose records are chosen on a screen of its own. */
export interface TrainingFilterSection {
  value: Exclude<keyof RegistrationFilter, 'trainer_like'>;
  /** Said while nothing is chosen. */
  name: string;
  /** Stands above that. */
  title?: string;
  /** "Đã chọn 2 …" */
  counted: string;
  screenName:
    | 'SubjectFilterScreen'
    | 'SubjectLevelFilterScreen'
    | 'CoursesFilterScreen'
    | 'StoreCourseAttendeesFilterScreen';
}

export const filterSections: readonly TrainingFilterSection[] = [
  {
    value: 'subject',
    title: 'Môn học',
    name: 'Tất cả',
    counted: 'môn học',
    screenName: 'SubjectFilterScreen',
  },
  { value: 'subject_level', name: 'Cấp độ', counted: 'cấp độ', screenName: 'SubjectLevelFilterScreen' },
  { value: 'course', name: 'Lớp học', counted: 'lớp học', screenName: 'CoursesFilterScreen' },
  {
    value: 'attendee',
    name: 'Học viên',
    counted: 'học viên',
    screenName: 'StoreCourseAttendeesFilterScreen',
  },
];
