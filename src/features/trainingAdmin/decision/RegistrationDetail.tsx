import { ScrollBody } from '@/components/frame/ScrollBody';
import { RegistrationCards } from '@/features/training/shared/RegistrationCards';

import type { Registration } from '../registrations';

/** Who registered, and for which class: all that a decision needs. */
export const RegistrationDetail = ({ registration }: { registration: Registration }) => {
  const { attendee, subject, course } = registration;
  return (
    <ScrollBody>
      <RegistrationCards
        person={attendee}
        subject={subject}
        course={course}
        learners={[course?.min_attendee, course?.max_attendee]}
      />
    </ScrollBody>
  );
};
