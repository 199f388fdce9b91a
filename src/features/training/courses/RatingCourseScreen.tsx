import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/buttons/TextButton';
import { Card } from '@/components/Card';
import { IconText } from '@/components/details/IconText';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { NoteField } from '@/components/inputs/NoteField';
import { WithFault } from '@/components/inputs/WithFault';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { useEdits } from '@/components/utils/useEdits';
import { TRAINING_VENUE } from '@/config/settings';
import { Colors } from '@/config/theme/Colors';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';

import { canReview } from '../attendance/attendanceAction';
import type { StoreCourse } from '../attendance/todaysCourses';
import { useLatestClass, useTellClass } from '../shared/useClassNews';
import { reviewCourse } from './reviewCourse';
import { ScoreScale } from './ScoreScale';

export interface RatingCourseParams {
  /** A class that the learner has checked out of. */
  item: StoreCourse;
  /** Gets the class with its review, once the screen has gone back. */
  returnFromRating?: (course: StoreCourse) => void;
}

const questions = {
  rate: 'Khả năng bạn sẽ giới thiệu khoá học này với những người có liên quan khác như thế nào?',
  reason: 'Lý do nào để bạn cho mức điểm trên?',
  comment:
    'Để bạn giới thiệu chúng tôi với những người có liên quan khác, cải thiện quan trọng nhất chúng tôi cần thực hiện là gì ?',
};

/** Takes a learner's review of a class, or shows the earlier one when it can't be changed any more. */
export function RatingCourseScreen() {
  const { params, goBack } = useRoute<'RatingCourseScreen'>();
  const { returnFromRating } = params;
  const course = useLatestClass(params.item);
  const attendee = course.storeCourseAttendee;
  const saved = {
    rate: attendee?.rate ?? 10,
    reason: attendee?.reason ?? '',
    comment: attendee?.comment ?? '',
  };
  const { form, edit, isEdited, movedOn } = useEdits(saved);
  const isOpen = canReview(course);
  // It may have closed since it was opened: then what was typed is no review.
  const review = isOpen ? form : saved;
  useConfirmLeave(isOpen && isEdited);
  const tellClass = useTellClass();
  const submit = useSubmit();

  const send = () =>
    void submit({
      send: () => reviewCourse(course, review, { tell: tellClass }),
      notice: 'Thao tác thành công',
      onSent: (reviewed) => {
        goBack();
        returnFromRating?.(reviewed);
      },
    });

  const textField = (name: 'reason' | 'comment') => (
    <View style={styles.question}>
      <Question text={questions[name]} />
      <NoteField
        lines={3}
        placeholder="Nội dung..."
        containerStyle={styles.text}
        value={review[name]}
        error={isOpen ? movedOn(name) : undefined}
        onChangeText={(text) => edit({ [name]: text })}
        inputProps={{ editable: isOpen, accessibilityLabel: questions[name] }}
      />
    </View>
  );

  return (
    <BarFrame title={isOpen ? 'Đánh giá khóa học' : 'Xem đánh giá khóa học'}>
      <ScrollBody>
        <Card style={styles.card}>
          <Text>
            Cảm ơn bạn đã tham gia khoá học <Text face="demiBold">{course.description}</Text> lúc{' '}
            <Text face="demiBold">{dateText(course.start_time, 'HH:mm')}</Text> tại phòng{' '}
            <Text face="demiBold">{course.room_id}</Text>. Đánh giá của bạn sẽ giúp chúng tôi cải thiện chất
            lượng đào tạo.
          </Text>
          <IconText materialIcon="map-marker" text={TRAINING_VENUE} />
          <WithFault error={isOpen ? movedOn('rate') : undefined} style={styles.question}>
            <Question text={questions.rate} />
            <ScoreScale
              label={questions.rate}
              value={review.rate}
              disabled={!isOpen}
              onChange={(rate) => edit({ rate })}
            />
          </WithFault>
          {textField('reason')}
          {textField('comment')}
          {isOpen ? (
            <TextButton
              text="Gửi đánh giá"
              visible={Boolean(review.reason.trim() && review.comment.trim())}
              onPress={send}
            />
          ) : null}
        </Card>
      </ScrollBody>
    </BarFrame>
  );
}

/** All of them have to be answered. */
const Question = ({ text }: { text: string }) => (
  <Text face="medium" color={Colors.dark}>
    {text} <Text color={Colors.red}>■</Text>
  </Text>
);

const styles = StyleSheet.create({
  card: { padding: 16, gap: 16 },
  question: { gap: 8 },
  text: { borderWidth: 1, borderColor: Colors.greyBorder },
});
