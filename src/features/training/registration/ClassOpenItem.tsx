import { StyleSheet, View } from 'react-native';

import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';

import { LabelledValues } from '../shared/LabelledValues';
import { TrainingCard } from '../shared/TrainingCard';
import { trainerName } from '../shared/trainerName';
import type { OpenCourse } from './OpenCourse';

interface Props {
  item: OpenCourse;
  onPress: () => void;
}

/** A class with its places; whether one is left is for the service to say. */
export const ClassOpenItem = ({ item, onPress }: Props) => (
  <TrainingCard
    title={item.description}
    columns={3}
    values={[
      ['Số lượng', `${item.attendees_count ?? 0}/${item.max_attendee ?? ''}`],
      ['Ngày học', dateText(item.start_time, 'DD/MM/YYYY')],
      ['Giảng viên', trainerName(item)],
    ]}
    action={{ text: 'Đăng ký', onPress }}
  >
    {item.note ? (
      <View style={styles.note}>
        <LabelledValues columns={1} values={[['Ghi chú', item.note]]} />
      </View>
    ) : null}
  </TrainingCard>
);

const styles = StyleSheet.create({
  note: { padding: 8, borderRadius: Corners.control, backgroundColor: Colors.pale_grey },
});
