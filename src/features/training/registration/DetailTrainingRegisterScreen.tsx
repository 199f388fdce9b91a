import { Card } from '@/components/Card';
import { RecordView } from '@/components/details/RecordView';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { Title } from '@/components/Title';
import { withinLimit } from '@/data/callService';
import { getLocation } from '@/data/location/getLocation';
import { useCallQuery } from '@/data/useCallQuery';
import { useRoute } from '@/navigation/useRoute';
import { useAppSelector } from '@/store/hooks';

import { AttendanceActivity } from '../attendance/AttendanceActivity';
import { AttendanceButton } from '../attendance/AttendanceButton';
import { useAttendance } from '../attendance/useAttendance';
import { RegistrationCards } from '../shared/RegistrationCards';
import { useClassNews } from '../shared/useClassNews';
import { registrationOf } from './registrationOf';

export interface DetailTrainingRegisterParams {
  /** The registration. */
  db_id?: number;
  /** Its class, where the opener knows it. */
  course_id?: number | null;
  from_schedule?: boolean;
}

/** Milliseconds. */
const LONGEST_SEARCH = 5000;

/** A registration in full, with the way into its class, out of it, and to its review. */
export function DetailTrainingRegisterScreen() {
  const { db_id, course_id } = useRoute<'DetailTrainingRegisterScreen'>().params;
  const user = useAppSelector((state) => state.user);
  const detail = useCallQuery(
    async ({ id, ...course }) => {
      if (id === undefined) return null;
      // Where the phone stands matters for a check-in alone, which finds the place anew. Indoors, that takes a while.
      const place = await withinLimit(getLocation(), LONGEST_SEARCH).catch(() => null);
      return registrationOf({ id, ...course, ...place });
    },
    { id: db_id, course_id },
  );
  const attended = detail.data?.attended;
  useClassNews(detail.reload);
  const { act } = useAttendance({
    // The news have it loaded again.
    onChanged: (course) => detail.show({ registration: detail.data?.registration, attended: course }),
    find: async (course, place) =>
      (await registrationOf({ id: db_id, course_id: course.db_id, ...place })).attended,
  });

  return (
    <BarFrame title="Chi tiết đăng ký đào tạo">
      <RecordView query={detail} record={detail.data?.registration}>
        {({ subject, mandatory, course }) => (
          <>
            <RegistrationCards
              person={user}
              subject={subject}
              mandatory={mandatory}
              course={course}
              learners={[course?.attendees_count, course?.max_attendee]}
            />
            {attended ? (
              <Card style={{ gap: 12 }}>
                <Title role="heading">Hoạt động của bạn</Title>
                <AttendanceActivity course={attended} emptyText="Không có hoạt động nào" />
              </Card>
            ) : null}
          </>
        )}
      </RecordView>
      {attended ? (
        <FootBar>
          <AttendanceButton course={attended} onPress={act} />
        </FootBar>
      ) : null}
    </BarFrame>
  );
}
