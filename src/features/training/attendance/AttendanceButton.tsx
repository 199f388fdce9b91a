import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';

import { getColorBtn, getTextBtn } from './attendanceAction';
import type { StoreCourse } from './todaysCourses';

interface Props {
  course: StoreCourse;
  /** `act` of `useAttendance`. */
  onPress: (course: StoreCourse) => void;
}

export const AttendanceButton = ({ course, onPress }: Props) => (
  <Button
    text={getTextBtn(course)}
    color={getColorBtn(course)}
    style={styles.button}
    onPress={() => onPress(course)}
  />
);

const styles = StyleSheet.create({ button: { alignSelf: 'center', minWidth: 166, borderRadius: 25 } });
