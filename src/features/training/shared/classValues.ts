import { roomText, type PlacedCourse } from './courseTexts';
import type { LabelledValue } from './LabelledValues';
import { trainerName, type TaughtCourse } from './trainerName';

interface Subject {
  readonly subjectLevel?: { readonly name?: string | null } | null;
}

interface Course extends PlacedCourse, TaughtCourse {
  readonly description?: string | null;
}

/** What a list tells of a class, below its subject's name. */
export const classValues = (
  subject: Subject | null | undefined,
  course: Course | null | undefined,
): readonly LabelledValue[] => [
  ['Cấp độ', subject?.subjectLevel?.name],
  ['Lớp học', course?.description],
  ['Phòng học', roomText(course)],
  ['Giảng viên', trainerName(course)],
];
