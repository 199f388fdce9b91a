import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { addFromCamera } from '@/components/media/addPhotos';
import { PhotoStrip } from '@/components/media/PhotoStrip';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useSubmit } from '@/navigation/useSubmit';
import { systemAlert } from '@/platform/systemAlert';
import type { UploadFile } from '@/platform/UploadFile';

import { useUploadOnce } from '../useUploadOnce';
import { saveGoodsPhotos } from './saveGoodsPhotos';

interface Props {
  /** The request's id. */
  id: number;
  /** Whether the request waits for them. Photos that were taken stay until they are saved or taken away. */
  isAwaited: boolean;
  /** New photos are scaled down to fit into a square of this side. */
  within: number;
  /** Uploads the photos and gives their addresses. */
  upload: (photos: readonly UploadFile[]) => Promise<readonly string[]>;
}

/** Shows that the goods have arrived, as they came out of their box. */
export function GoodsPhotos({ id, isAwaited, within, upload }: Props) {
  const [photos, setPhotos] = useState<readonly UploadFile[]>([]);
  const uploadOnce = useUploadOnce(upload);
  const submit = useSubmit();
  useConfirmLeave(photos.length > 0);
  if (!isAwaited && photos.length === 0) return null;

  function save() {
    if (photos.length === 0) return void systemAlert('Thông báo', 'Vui lòng chụp ảnh khi nhận hàng');
    return uploadOnce(photos).then((urls) => saveGoodsPhotos(id, urls));
  }

  const press = () =>
    submit({
      send: save,
      notice: 'Bạn đã lưu hình nhận hàng thành công!',
      onSent: () => setPhotos([]),
    });

  return (
    <View style={styles.section}>
      <PhotoStrip photos={photos} onChange={setPhotos} within={within} add={addFromCamera} />
      <Button text="Lưu" onPress={() => void press()} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { paddingVertical: 6, gap: 6 } });
