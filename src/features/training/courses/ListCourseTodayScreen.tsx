import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { shadow } from '@/components/frame/shadow';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { EmptyRetryView } from '@/components/states/EmptyRetryView';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { getLocation } from '@/data/location/getLocation';
import { useCallQuery } from '@/data/useCallQuery';
import { GUIDE_DIEM_DANH_DAO_TAO } from '@/features/help/shared/guides/GUIDE_DIEM_DANH_DAO_TAO';
import { useToday } from '@/platform/useToday';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { attendanceAction } from '../attendance/attendanceAction';
import { getListTodayCourse, type StoreCourse, type TodaysCourses } from '../attendance/todaysCourses';
import { useAttendance } from '../attendance/useAttendance';
import { useClassNews } from '../shared/useClassNews';
import { CourseCard } from './CourseCard';

/** What the list knows until it has asked again. */
const withChanged = ({ courses, current }: TodaysCourses, changed: StoreCourse): TodaysCourses => ({
  courses: courses.map((course) => (course.db_id === changed.db_id ? changed : course)),
  current:
    attendanceAction(changed) === 'checkOut'
      ? changed
      : current?.db_id === changed.db_id
        ? undefined
        : current,
});

/** The learner's classes of today, where the phone stands, and the way out of the one that they are in. */
export function ListCourseTodayScreen() {
  const dispatch = useAppDispatch();
  const today = useCallQuery(async () => getListTodayCourse(await getLocation()), { day: useToday() });
  const { courses, current } = today.data ?? {};
  useClassNews(today.reload);

  // The news have it loaded again.
  const takeOver = (changed: StoreCourse) => today.data && today.show(withChanged(today.data, changed));
  const { act, openReview } = useAttendance({ onChanged: takeOver, alwaysInvites: true });

  return (
    <BarFrame
      title="Khóa học hôm nay"
      guide={GUIDE_DIEM_DANH_DAO_TAO}
      rightView={
        <IconButton
          materialIcon="swap-horizontal"
          label="Tất cả khóa học"
          size={30}
          color={Colors.white}
          onPress={() => dispatch(actions.navListAllCourseScreen({ returnFromAllCourse: today.reload }))}
        />
      }
    >
      <PagedList
        source={listOfQuery(today, courses)}
        empty={current ? <View /> : <EmptyRetryView onRetryPress={today.reload} />}
        renderItem={(course) => (
          <CourseCard
            course={course}
            statusText={course.storeCourseAttendee?.tracking_status}
            onPress={() =>
              dispatch(actions.navDetailCourseScreen({ item: course, returnFromDetail: takeOver }))
            }
            onReview={() => openReview(course)}
          />
        )}
      />
      {current ? (
        <View style={styles.current}>
          <Title numberOfLines={1}>{current.description}</Title>
          <Button text="Check out, hoàn thành lớp học!" style={styles.leave} onPress={() => act(current)} />
        </View>
      ) : null}
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  current: { ...shadow(8), alignItems: 'center', paddingTop: 10, paddingHorizontal: pageInset },
  leave: { alignSelf: 'stretch' },
});
