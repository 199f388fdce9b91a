import { StyleSheet } from 'react-native';

import { Card } from '@/components/Card';
import { StatusChip } from '@/components/details/StatusChip';
import { PersonPicture } from '@/components/media/PersonPicture';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { classValues } from '@/features/training/shared/classValues';
import { timeText } from '@/features/training/shared/courseTexts';
import { LabelledValues } from '@/features/training/shared/LabelledValues';

import type { Registration } from '../registrations';

interface Props {
  item: Registration;
  onPressItem: () => void;
  onPressShowModalRegister: () => void;
}

/** A class for which somebody has registered, and who else has. */
export function ClassScheduleRow({ item, onPressItem, onPressShowModalRegister }: Props) {
  const { attendee, subject, course } = item;
  const time = timeText(course);
  const [first, ...others] = course?.storeCourseAttendees ?? [];
  return (
    <Card style={styles.card}>
      <Touchable onPress={onPressItem} style={styles.body}>
        {time ? <StatusChip text={time} color={Colors.green} /> : null}
        <Title>{subject?.name}</Title>
        <LabelledValues values={[['Người đăng ký', attendee?.name], ...classValues(subject, course)]} />
      </Touchable>
      {first ? (
        <Touchable onPress={onPressShowModalRegister} style={styles.people}>
          {others.length === 0 ? <PersonPicture avatar={first.user?.avatar} size={33} /> : null}
          <Text color={Colors.blue} style={styles.names}>
            <Text face="bold" color={Colors.blue}>
              {others.length === 0 ? first.user?.name : `${others.length + 1} người`}
            </Text>{' '}
            đã đăng ký
          </Text>
        </Touchable>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, gap: 0 },
  body: { gap: 10, padding: 12 },
  people: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: Colors.greyBorder,
  },
  names: { flex: 1 },
});
