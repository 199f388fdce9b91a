import { Card } from '@/components/Card';
import { Title } from '@/components/Title';

import { roomText, timeText, type PlacedCourse, type TimedCourse } from './courseTexts';
import { LabelledValues } from './LabelledValues';
import { PersonLine, type Person } from './PersonLine';
import { subjectTitle } from './subjectTitle';
import { trainerName, type TaughtCourse } from './trainerName';

interface Course extends PlacedCourse, TimedCourse, TaughtCourse {
  readonly description?: string | null;
}

interface Props {
  person: Person | null | undefined;
  subject:
    | {
        readonly name?: string | null;
        readonly subjectLevel?: { readonly name?: string | null } | null;
      }
    | null
    | undefined;
  /** 1 where the employee has to learn the subject. */
  mandatory?: number | null;
  course: Course | null | undefined;
  /** How many learners there are or may be, of how many: the two sides of "12/30". */
  learners: readonly [number | null | undefined, number | null | undefined];
}

/** A registration in full: who registers, and for which class of which subject. */
export const RegistrationCards = ({ person, subject, mandatory, course, learners }: Props) => (
  <>
    <Card style={{ gap: 12 }}>
      <Title role="heading">Người đăng ký</Title>
      <PersonLine person={person} />
    </Card>
    <Card style={{ gap: 12 }}>
      <Title role="heading">Chương trình đào tạo</Title>
      <LabelledValues
        columns={1}
        values={[
          ['Môn học', subjectTitle(subject?.name, mandatory)],
          ['Cấp độ', subject?.subjectLevel?.name],
          ['Lớp học', course?.description],
          ['Số lượng học viên', course ? learners.map((count) => count ?? '').join('/') : null],
          ['Giảng viên', trainerName(course)],
          ['Phòng học', roomText(course)],
          ['Ngày học', timeText(course, 'DD/MM/YYYY HH:mm')],
        ]}
      />
    </Card>
  </>
);
