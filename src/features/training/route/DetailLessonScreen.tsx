import { StyleSheet, View } from 'react-native';
import { graphql } from 'relay-runtime';

import type { StoreCourseUserResultQuery } from '@/__generated__/StoreCourseUserResultQuery.graphql';
import { Card } from '@/components/Card';
import { RecordView } from '@/components/details/RecordView';
import { BarFrame } from '@/components/frame/BarFrame';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { learningStatusOf } from '@/config/trainingStatus';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useRoute } from '@/navigation/useRoute';

import type { SubjectUser } from '../programme/subjectsQuery';
import { StatusBadge } from './StatusBadge';

const query = graphql`
  query StoreCourseUserResultQuery($attendee_id: Int!) {
    storeCourseUserResult(attendee_id: $attendee_id) {
      id
      db_id
      checked_in_at
      point
      status
      db_status
      rate
      pass
      course {
        description
      }
      historyAttendees {
        id
        db_id
        checked_in_at
        point
      }
    }
  }
`;

export interface DetailLessonParams {
  item: Pick<SubjectUser, 'course_attendee_id' | 'status' | 'subject'>;
}

const TIME = 'HH:mm DD/MM/YYYY';

/** What the employee has achieved in a subject, with earlier attempts. */
export function DetailLessonScreen() {
  const { item } = useRoute<'DETAIL_LESSON_SCREEN'>().params;
  const isRegistered = item.course_attendee_id != null;
  const answer = useGraphQuery<StoreCourseUserResultQuery>(
    query,
    { attendee_id: item.course_attendee_id ?? 0 },
    { force: true, skip: !isRegistered },
  );
  const result = answer.data?.storeCourseUserResult;
  const attempts = result?.historyAttendees ?? [];

  return (
    <BarFrame title="Thông tin chi tiết">
      <RecordView
        query={answer}
        record={isRegistered ? result : {}}
        header={
          <Card>
            <Text role="heading" color={Colors.warm_grey}>
              Chương trình đào tạo
            </Text>
            <View style={styles.status}>
              <Text face="medium" style={styles.subject}>
                Môn học
              </Text>
              <StatusBadge status={item.status} />
              <Text color={Colors.green_25_172_0}>{learningStatusOf(item.status).label}</Text>
            </View>
            <Title>{item.subject?.name}</Title>
          </Card>
        }
      >
        {() => (
          <>
            <Fact label="Điểm" value={result?.point} />
            <Fact label="Kết quả đậu" value={result?.pass} />
            <Fact label="Exam time" value={dateText(result?.checked_in_at, TIME)} />
            {attempts.length > 0 ? (
              <Card>
                <Text role="heading" color={Colors.warm_grey}>
                  Lịch sử thi
                </Text>
                <Attempt face="medium" point="Điểm" time="Exam time" />
                {attempts.map(({ id, point, checked_in_at }) => (
                  <Attempt key={id} point={point} time={dateText(checked_in_at, TIME) || '_'} />
                ))}
              </Card>
            ) : null}
          </>
        )}
      </RecordView>
    </BarFrame>
  );
}

/** A service may say yes or no as a boolean, which by itself draws nothing. */
const Fact = ({ label, value }: { label: string; value?: string | number | null }) => (
  <Card accessible>
    <Text color={Colors.warm_grey}>{label}</Text>
    <Title>{value == null || value === '' ? '-' : String(value)}</Title>
  </Card>
);

interface AttemptProps {
  face?: 'medium';
  point?: string | number | null;
  time: string;
}

const Attempt = ({ face, point, time }: AttemptProps) => (
  <View style={styles.attempt}>
    <Text face={face} style={styles.point}>
      {point}
    </Text>
    <Text face={face} style={styles.time}>
      {time}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  status: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  subject: { flex: 1 },
  attempt: { flexDirection: 'row', gap: 12, paddingVertical: 4 },
  point: { flex: 1, textAlign: 'center' },
  time: { flex: 2, textAlign: 'center' },
});
