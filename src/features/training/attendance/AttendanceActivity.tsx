import { StyleSheet, View } from 'react-native';

import { TimelineItem } from '@/components/details/TimelineItem';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';

import { isCompleted } from './attendanceAction';
import { clockTime } from './clockTime';
import type { StoreCourse } from './todaysCourses';

interface Props {
  course: Pick<StoreCourse, 'storeCourseAttendee'>;
  emptyText?: string;
}

/** When the learner came to a class, and when they left it. */
export function AttendanceActivity({ course, emptyText = 'Chưa có hoạt động nào' }: Props) {
  const { checked_in_at, checked_out_at } = course.storeCourseAttendee ?? {};
  const isOver = isCompleted(course);
  const color = isOver ? Colors.warm_grey : Colors.charcoal_grey;
  if (!course.storeCourseAttendee) return <Text color={Colors.warm_grey}>{emptyText}</Text>;
  return (
    <View>
      {checked_in_at ? (
        <TimelineItem isLast={!isOver}>
          <Event time={checked_in_at} text="Check in lớp học" color={color} />
        </TimelineItem>
      ) : null}
      {isOver ? (
        <TimelineItem isLast marker={<View style={styles.end} />}>
          <Event time={checked_out_at} text="Check out lớp học" color={Colors.charcoal_grey} />
        </TimelineItem>
      ) : null}
    </View>
  );
}

const Event = ({ time, text, color }: { time?: string | null; text: string; color: string }) => (
  <View style={styles.event}>
    <Text color={color}>{clockTime(time)}</Text>
    <Text color={color} style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  event: { flexDirection: 'row', gap: 12 },
  text: { flex: 1 },
  end: { width: 14, height: 14, borderRadius: 7, backgroundColor: Colors.primaryKeyColor },
});
