import { StatusChip } from '@/components/details/StatusChip';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { TrainingCard } from '../shared/TrainingCard';
import type { SubjectToTrain } from './subjectsQuery';

interface Props {
  item: SubjectToTrain;
  /** Renews the list once the employee has registered for a class. */
  onRefresh: () => void;
}

/** A subject that is still to be trained, with the way to its classes. */
export function SubjectNotTrainedItem({ item, onRefresh }: Props) {
  const { subject, mandatory, mandatory_completion_date, courses_count } = item;
  const dispatch = useAppDispatch();
  return (
    <TrainingCard
      header={mandatory === 1 ? <StatusChip text="MÔN BẮT BUỘC" color={Colors.pink_235_47_150} /> : null}
      title={subject?.name}
      values={[
        ['Cấp độ', subject?.subjectLevel?.name],
        ['Hạn chót hoàn thành môn', dateText(mandatory_completion_date, 'DD/MM/YYYY')],
      ]}
      action={{
        text: 'Danh sách lớp đang mở',
        onPress: () => dispatch(actions.navClassTrainingOpenScreen({ item, onRefresh })),
      }}
    >
      <Text>{courses_count ? `Có ${courses_count} lớp đang mở` : 'Chưa có lớp nào'}</Text>
    </TrainingCard>
  );
}
