/*
 * Draws one daily task as a card that unfolds on a tap. The head shows name and hours, and
 * completed_at decides what lies beneath: the stored photos and note, or a form for taking photos,
 * writing a note and completing. The card keeps no state itself; the list holds which cards are
 * unfolded, and the unsent photos and note live in work.
 */
import dayjs from 'dayjs';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { DetailText } from '@/components/details/DetailText';
import { Line } from '@/components/details/Line';
import { Icon } from '@/components/icons/Icon';
import { NoteField } from '@/components/inputs/NoteField';
import { addFromCamera } from '@/components/media/addPhotos';
import { PhotoTiles } from '@/components/media/PhotoTiles';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useToday } from '@/platform/useToday';

import { PhotoTask } from '../photoTask/PhotoTask';
import type { ChecklistTask } from './checklistApi';

/**
 * Both props are taken from PhotoTask, so their types follow that component.
 */
interface Props extends Pick<ComponentProps<typeof PhotoTask>, 'work' | 'complete'> {
  task: ChecklistTask;
  isOpen: boolean;
  onToggle: () => void;
}

const hour = (time: string) => dateText(time, 'HH:mm');

/** One task of a day. Today's can be opened; one that is open at midnight can still be completed. */
export function DailyTaskCard({ task, isOpen, onToggle, ...ends }: Props) {
  const today = useToday();
  // Today is compared with the day the task starts. On 2026-03-05 a task that starts on 2026-03-04
  // stays usable if its card is unfolded, but once folded it cannot be opened again. Without
  // isOpen here, the head of an open card would stop responding at midnight.
  const canOpen = isOpen || dayjs(task.start_time).format('YYYY-MM-DD') === today;
  return (
    <Card>
      <Touchable
        disabled={!canOpen}
        accessibilityState={canOpen ? { expanded: isOpen } : undefined}
        onPress={onToggle}
        style={styles.head}
      >
        {task.completed_at ? (
          <Icon materialIcon="check-circle" label="Đã hoàn thành" size={22} color={Colors.primaryKeyColor} />
        ) : null}
        <Text face="medium" size={FontSizes.medium} color={Colors.dark} style={styles.name}>
          {`${task.name ?? ''} (${hour(task.start_time)}-${hour(task.end_time)})`.trim()}
        </Text>
        {canOpen ? (
          <Icon materialIcon={isOpen ? 'chevron-up' : 'chevron-down'} size={26} color={Colors.blue} />
        ) : null}
      </Touchable>
      {isOpen ? (
        <>
          <Line />
          {task.completed_at ? <Completed task={task} /> : <Open task={task} {...ends} />}
        </>
      ) : null}
    </Card>
  );
}

/**
 * The note is read from work and written back to it, so folding the card, which unmounts this
 * form, does not discard the text. A photo is demanded when is_required_image is exactly 1;
 * otherwise no message is passed.
 */
const Open = ({ task, ...ends }: Omit<Props, 'isOpen' | 'onToggle'>) => (
  <PhotoTask
    {...ends}
    takePhotos={addFromCamera}
    needsPhoto={task.is_required_image === 1 ? 'Bạn phải đăng ít nhất 1 hình ảnh' : undefined}
  >
    <NoteField
      lines={2}
      containerStyle={styles.note}
      value={ends.work.note ?? ''}
      onChangeText={ends.work.write}
      inputProps={{ autoCorrect: false, autoCapitalize: 'none' }}
    />
  </PhotoTask>
);

/**
 * Nothing can be edited here, and a task without photos gets an empty list.
 */
const Completed = ({ task }: { task: ChecklistTask }) => (
  <View style={styles.completed}>
    <PhotoTiles images={task.images ?? []} />
    <DetailText label="Chú ý:" value={task.note} />
    <DetailText label="Hoàn thành lúc:" value={dateText(task.completed_at, 'DD/MM/YYYY HH:mm')} />
  </View>
);

const styles = StyleSheet.create({
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  completed: { gap: 8 },
  note: { borderColor: Colors.greyBorder },
});
