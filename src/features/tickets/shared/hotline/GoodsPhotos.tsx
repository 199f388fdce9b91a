import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { addFromCamera } from '@/components/media/addPhotos';
import { PhotoStrip } from '@/components/media/PhotoStrip';
import { pageInset } from '@/config/theme/Shapes';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useSubmit } from '@/navigation/useSubmit';
import { systemAlert } from '@/platform/systemAlert';
import type { UploadFile } from '@/platform/UploadFile';

import { saveGoodsPhotos } from './saveGoodsPhotos';

interface Props {
  /** The request's id. */
  id: number;
  /** New photos are scaled down to fit into a square of this side. */
  within: number;
  /** Uploads the photos and gives their addresses. */
  upload: (photos: readonly UploadFile[]) => Promise<readonly string[]>;
  /** Shows the request as it is now. */
  onChanged: () => void;
}

/** Shows that the goods have arrived, as they came out of their box. */
export function GoodsPhotos({ id, within, upload, onChanged }: Props) {
  const [photos, setPhotos] = useState<readonly UploadFile[]>([]);
  const submit = useSubmit();
  useConfirmLeave(photos.length > 0);

  function save() {
    if (photos.length === 0) return void systemAlert('Thông báo', 'Vui lòng chụp ảnh khi nhận hàng');
    return saveGoodsPhotos(id, photos, upload);
  }

  const press = () =>
    submit({
      send: save,
      notice: 'Bạn đã lưu hình nhận hàng thành công!',
      onSent: () => {
        setPhotos([]);
        onChanged();
      },
      onFailed: onChanged,
    });

  return (
    <View style={styles.section}>
      <PhotoStrip photos={photos} onChange={setPhotos} within={within} add={addFromCamera} />
      <Button text="Lưu" onPress={() => void press()} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { paddingHorizontal: pageInset, paddingVertical: 6, gap: 6 } });
