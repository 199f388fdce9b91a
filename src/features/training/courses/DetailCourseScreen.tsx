import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { PersonPicture } from '@/components/media/PersonPicture';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { dateText } from '@/components/utils/dateText';
import { FontSizes } from '@/config/theme/Fonts';
import { useRoute } from '@/navigation/useRoute';

import { AttendanceActivity } from '../attendance/AttendanceActivity';
import { AttendanceButton } from '../attendance/AttendanceButton';
import { isCompleted } from '../attendance/attendanceAction';
import type { StoreCourse } from '../attendance/todaysCourses';
import { useAttendance } from '../attendance/useAttendance';
import { LabelledValues } from '../shared/LabelledValues';
import { useLatestClass } from '../shared/useClassNews';
import { coursePlace } from './coursePlace';

export interface DetailCourseParams {
  item: StoreCourse;
  /** Gets the class after a check-in, a check-out or a review. */
  returnFromDetail: (course: StoreCourse) => void;
  /** Nobody checks in or out from the list of all classes, which may be of any day. */
  fromScreen?: 'ListAllCourseScreen';
}

const TIME = 'H:mm - DD/MM';

/** One class, and what its learner has done there. */
export function DetailCourseScreen() {
  const { params, goBack } = useRoute<'DetailCourseScreen'>();
  const course = useLatestClass(params.item);
  const { act } = useAttendance({
    onChanged: params.returnFromDetail,
    onReviewed: goBack,
  });
  const [trainer] = course.storeCourseTrainers ?? [];
  const isOffered = params.fromScreen !== 'ListAllCourseScreen' || isCompleted(course);

  return (
    <BarFrame title="">
      <ScrollBody>
        <Card style={styles.card}>
          <Title size={FontSizes.h20}>{course.description}</Title>
          {trainer ? <Trainer {...trainer} /> : null}
          <LabelledValues
            columns={3}
            values={[
              ['Giờ bắt đầu', dateText(course.start_time, TIME)],
              ['Giờ kết thúc', dateText(course.end_time, TIME)],
              ['Vị trí', coursePlace(course)],
            ]}
          />
        </Card>
        <Card style={styles.card}>
          <Title role="heading">Hoạt động của bạn</Title>
          <AttendanceActivity course={course} />
        </Card>
      </ScrollBody>
      {isOffered ? (
        <FootBar>
          <AttendanceButton course={course} onPress={act} />
        </FootBar>
      ) : null}
    </BarFrame>
  );
}

type TrainerProps = NonNullable<StoreCourse['storeCourseTrainers']>[number];

const Trainer = ({ name, user }: TrainerProps) => (
  <View style={styles.trainer}>
    {user ? <PersonPicture avatar={user.avatar} size={25} /> : null}
    <Text numberOfLines={2} style={{ flexShrink: 1 }}>
      {user ? user.name : name}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12 },
  trainer: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
