import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { areUploaded, type FormPhoto } from '@/components/media/FormPhoto';
import { Title } from '@/components/Title';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useSubmit } from '@/navigation/useSubmit';
import { systemAlert } from '@/platform/systemAlert';

import type { TransferOrder } from '../TransferOrder';
import { changedPhotos, changePhotos, isGoodCount, WRONG_COUNT } from './attachPhotos';
import { TransferPhotoStrip } from './TransferPhotoStrip';

/** The photos of an order that has some already: they can be completed, or thinned out. */
export function OrderPhotos({ order }: { order: TransferOrder }) {
  const images: readonly FormPhoto[] = order.images ?? [];
  const [held, setHeld] = useState({ seen: images, wanted: images });
  // What the user has changed stays changed when the order turns out to have other photos by now.
  if (held.seen.join() !== images.join()) setHeld({ seen: images, wanted: changedPhotos(images, held) });
  const photos = held.wanted;
  const submit = useSubmit();
  const isChanged = photos.join() !== images.join();
  useConfirmLeave(isChanged);

  const change = (next: (photos: readonly FormPhoto[]) => FormPhoto[]) =>
    setHeld((last) => ({ ...last, wanted: next(last.wanted) }));

  function send() {
    if (!isGoodCount(photos)) return void systemAlert(WRONG_COUNT);
    return areUploaded(photos) ? changePhotos(order, photos) : undefined;
  }

  return (
    <View style={styles.section}>
      <Title>Hình ảnh</Title>
      <TransferPhotoStrip photos={photos} onChange={change} />
      <Button
        text="Cập nhật"
        disabled={!isChanged}
        onPress={() =>
          void submit({
            send,
            notice: photos.every((photo) => images.includes(photo))
              ? 'Đã xoá ảnh khỏi phiếu'
              : 'Bạn đã upload ảnh thành công',
          })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 8, paddingVertical: 8 } });
