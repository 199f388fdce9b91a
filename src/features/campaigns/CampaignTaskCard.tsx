/*
 * Draws one store task of a campaign, with the sample photo on the left and the store's own photos
 * on the right. A task that can still be completed gets PhotoTask, which takes and sends photos;
 * any other shows the photos already stored. Both cases go through besideSample, so the layout is
 * the same before and after completion.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { DetailText } from '@/components/details/DetailText';
import { Icon } from '@/components/icons/Icon';
import { addPhotos } from '@/components/media/addPhotos';
import { PhotoTiles } from '@/components/media/PhotoTiles';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { joinKnown } from '@/components/utils/joinKnown';
import { storeTaskStatusOf } from '@/config/campaignStatus';
import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';
import type { PhotoOptions } from '@/platform/photoPicker';

import type { CampaignStoreTask } from './campaignApi';
import { daysText } from './daysText';
import { PhotoTask } from './photoTask/PhotoTask';

/**
 * The two props of PhotoTask that the caller must supply; the card passes them on untouched and
 * sets the rest itself.
 */
interface Props extends Pick<ComponentProps<typeof PhotoTask>, 'work' | 'complete'> {
  task: CampaignStoreTask;
  /** Counted from 1. */
  position: number;
}

/**
 * oneByOne comes after the spread, so it holds whatever the options say. Defined outside the
 * component, the function stays the same one from render to render.
 */
const takePhotos = (options: PhotoOptions) => addPhotos({ ...options, oneByOne: true });

/** One store's task: how the photos should look, and beside it those that were taken. */
export function CampaignTaskCard({ task, position, ...ends }: Props) {
  // May be undefined, hence the optional reads below: the status line is then left without a value
  // and a colour.
  const status = storeTaskStatusOf(task.store_task_status);
  // A missing list counts as no photos, which leads to the text that says so.
  const images = task.store_task_images ?? [];

  // Puts any photos beside the sample. PhotoTask receives it as its frame, to place the photos it
  // manages; for a task that can't be completed it is called directly with the stored ones. A task
  // without a sample image gets a labelled box, so the left column is never empty.
  const besideSample = (photos: ReactNode) => (
    <View style={styles.photos}>
      <View style={styles.column}>
        <Text color={Colors.warm_grey}>Hình mẫu</Text>
        {task.task_image ? (
          <PhotoTiles images={[task.task_image]} />
        ) : (
          // Not the kit's camera: beside the tile that adds photos, it would ask to be pressed.
          <View style={styles.noSample} role="img" aria-label="Không có hình mẫu">
            <Icon materialIcon="image-off-outline" size={32} color={Colors.warm_grey} />
          </View>
        )}
      </View>
      <View style={[styles.column, styles.own]}>
        <Text color={Colors.warm_grey}>Hình thực tế</Text>
        {photos}
      </View>
    </View>
  );

  // Only a can_complete of exactly 1 opens the task for photos; 0, null or a missing value shows
  // it read-only. An open task takes up to 5 photos and asks for at least 1 before it is sent.
  return (
    <Card>
      <Title>
        #{position} {task.task_name}
      </Title>
      <DetailText label="Chương trình:" value={task.campaign_name} />
      <DetailText label="Thời gian:" value={daysText(task)} />
      <DetailText label="Cửa hàng:" value={joinKnown([task.store_code, task.store_name])} />
      <DetailText label="Trạng thái:" value={status?.name} color={status?.color} />
      {task.can_complete === 1 ? (
        <PhotoTask
          {...ends}
          takePhotos={takePhotos}
          limit={5}
          needsPhoto="Bạn phải tải lên ít nhất 1 hình"
          frame={besideSample}
        />
      ) : (
        besideSample(images.length > 0 ? <PhotoTiles isGrid images={images} /> : <Text>Chưa có hình</Text>)
      )}
    </Card>
  );
}

/**
 * `own` takes the width that the sample's column leaves over.
 */
const styles = StyleSheet.create({
  photos: { flexDirection: 'row', gap: 12 },
  column: { gap: 6 },
  own: { flex: 1 },
  noSample: {
    width: 90,
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.control,
    backgroundColor: Colors.greyBorder,
  },
});
