import { graphql } from 'relay-runtime';

import type { StoreCourseRegisterMutation } from '@/__generated__/StoreCourseRegisterMutation.graphql';
import type { StoreCourseSubjectUserQuery } from '@/__generated__/StoreCourseSubjectUserQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';

import { subjectsQuery, type SubjectToTrain } from '../programme/subjectsQuery';

const mutation = graphql`
  mutation StoreCourseRegisterMutation($course: Int!) {
    storeCourseRegister(course: $course) {
      id
    }
  }
`;

/** Asks for a place in a class of this subject. */
export const registerForCourse = (course: number, subject: SubjectToTrain['subject']) =>
  sendOnce({
    name: `registration for course ${course}`,
    send: async () => {
      const answer = await runOperation<StoreCourseRegisterMutation>(mutation, { course });
      if (!answer.storeCourseRegister) throw new ServiceError();
      return true;
    },
    findDone: async () => {
      const { storeCourseSubjectUser } = await runOperation<StoreCourseSubjectUserQuery>(subjectsQuery, {
        limit: 20,
        page: 1,
        tracking_status: 'Registered',
        subject_name: subject?.name,
      });
      return storeCourseSubjectUser?.some((row) => row.course?.db_id === course) || null;
    },
  });
