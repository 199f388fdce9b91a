/*
 * Turns a registration into the training card that the lists share, with the employee as its
 * header and the subject as its title. The lists add what differs between them: a mark beside the
 * name and an action.
 */
import type { ComponentProps, ReactNode } from 'react';

import { dateText } from '@/components/utils/dateText';
import { PersonLine } from '@/features/training/shared/PersonLine';
import { TrainingCard } from '@/features/training/shared/TrainingCard';

import type { Registration } from '../registrations';

interface Props extends Pick<ComponentProps<typeof TrainingCard>, 'action'> {
  registration: Registration;
  /** Stands beside the employee's name. */
  mark?: ReactNode;
}

/** An employee's registration in a list. */
export const RegistrationCard = ({ registration, mark, action }: Props) => {
  // Subject, level and class may each be missing; their values are then undefined and the card is
  // drawn all the same.
  const { attendee, subject, course, mandatory_completion_date } = registration;
  return (
    <TrainingCard
      header={<PersonLine person={attendee}>{mark}</PersonLine>}
      caption="Môn học"
      title={subject?.name}
      columns={3}
      values={[
        ['Cấp độ', subject?.subjectLevel?.name],
        ['Hạn chót hoàn thành môn', dateText(mandatory_completion_date, 'DD/MM/YYYY')],
        ['Ngày học', dateText(course?.start_time, 'DD/MM/YYYY')],
      ]}
      action={action}
    />
  );
};
