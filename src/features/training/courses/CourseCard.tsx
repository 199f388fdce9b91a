import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { IconText } from '@/components/details/IconText';
import { Line } from '@/components/details/Line';
import { StatusChip } from '@/components/details/StatusChip';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { getTextBtn, isCompleted } from '../attendance/attendanceAction';
import { clockTime } from '../attendance/clockTime';
import type { StoreCourse } from '../attendance/todaysCourses';
import { coursePlace } from './coursePlace';

interface Props {
  course: StoreCourse;
  /** What has become of it, for a learner who has been there. */
  statusText: string | null | undefined;
  onPress: () => void;
  onReview: () => void;
}

/** One class of a learner, with the way to its review once it is over. */
export function CourseCard({ course, statusText, onPress, onReview }: Props) {
  const { storeCourseAttendee: attendee } = course;
  const color = attendee?.tracking_status === 'Checked In' ? Colors.orange : Colors.primaryKeyColor;
  return (
    <Card
      onPress={onPress}
      foot={
        isCompleted(course) ? (
          <>
            <Line />
            <View style={styles.foot}>
              <Text size={13} color={Colors.warm_grey} style={styles.name}>
                In - {clockTime(attendee?.checked_in_at)} • Out - {clockTime(attendee?.checked_out_at)}
              </Text>
              <Button
                text={getTextBtn(course)}
                outlined
                look="compact"
                style={styles.review}
                textStyle={styles.reviewText}
                onPress={onReview}
              />
            </View>
          </>
        ) : null
      }
    >
      <View style={styles.head}>
        <Title numberOfLines={2} style={styles.name}>
          {course.description}
        </Title>
        <StatusChip text={attendee ? (statusText ?? '') : 'Mới'} color={attendee ? color : Colors.green} />
      </View>
      <View style={styles.facts}>
        <IconText materialIcon="calendar" text={dateText(course.start_time, 'DD-MM-YYYY')} />
        <IconText materialIcon="map-marker" text={coursePlace(course)} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4 },
  review: { paddingHorizontal: 12 },
  reviewText: { fontSize: FontSizes.small },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
