import { graphql } from 'relay-runtime';

import type { StoreCourseRegisterMutation } from '@/__generated__/StoreCourseRegisterMutation.graphql';
import type { StoreCourseSubjectUserQuery } from '@/__generated__/StoreCourseSubjectUserQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { changeOnce } from '@/data/once/changeOnce';
import { saysDone } from '@/data/once/saysDone';
import { givenRows } from '@/store/lists/givenRows';

import { subjectsQuery, type SubjectToTrain } from '../programme/subjectsQuery';

const mutation = graphql`
  mutation StoreCourseRegisterMutation($course: Int!) {
    storeCourseRegister(course: $course) {
      id
    }
  }
`;

interface Place {
  isTaken: boolean;
}

/** Asks for a place in a class of this subject. */
export const registerForCourse = (course: number, subject: SubjectToTrain['subject']) =>
  changeOnce<Place, Place>({
    name: `registration for course ${course}`,
    content: null,
    look: async () => {
      const { storeCourseSubjectUser } = await runOperation<StoreCourseSubjectUserQuery>(subjectsQuery, {
        limit: 256,
        page: 1,
        tracking_status: 'Registered',
        subject_name: subject?.name,
      });
      return { isTaken: givenRows(storeCourseSubjectUser).some((row) => row.course?.db_id === course) };
    },
    seen: { isTaken: false },
    watch: ({ isTaken }) => isTaken,
    isDone: ({ isTaken }) => isTaken,
    send: async () =>
      saysDone(await runOperation<StoreCourseRegisterMutation>(mutation, { course })) && { isTaken: true },
    movedOn: 'Bạn đã đăng ký lớp học này rồi. Yêu cầu đang chờ duyệt.',
  });
