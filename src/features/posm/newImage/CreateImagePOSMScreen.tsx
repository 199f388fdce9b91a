import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { InputTitle } from '@/components/inputs/InputTitle';
import { PhotoStrip } from '@/components/media/PhotoStrip';
import { SpokenText } from '@/components/SpokenText';
import { Colors } from '@/config/theme/Colors';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import type { UploadFile } from '@/platform/UploadFile';

import { findCodedPlace, materialOf, type CodedPlace } from '../codes/findCodedPlace';
import { useScannedPlace } from '../scan/useScannedPlace';
import { PictureBox } from '../shared/PictureBox';
import { createMaterial } from './createMaterial';

export interface NewMaterialParams {
  posm: CodedPlace;
  /** The code by which the place was found. */
  code: string;
}

/** Names and shows the first material of a place. */
export function CreateImagePOSMScreen() {
  const { params, goBack } = useRoute<'CREATE_IMAGE_POSM_SCREEN'>();
  const { place, change } = useScannedPlace(params.posm, params.code, findCodedPlace);
  /** A colleague was faster. */
  const material = materialOf(place.position);
  const [name, setName] = useState('');
  const [photos, setPhotos] = useState<readonly UploadFile[]>([]);
  const { tell } = useOverlay();
  const submit = useSubmit();
  useConfirmLeave(photos.length > 0 || name !== '');

  function send() {
    const [photo] = photos;
    if (!photo) return void tell({ message: 'Bạn chưa chọn hình', button: 'Đồng ý' });
    if (!name) return void tell({ message: 'Bạn chưa nhập tên POSM', button: 'Đồng ý' });
    return change(createMaterial(place.position.db_id, name, photo));
  }

  return (
    <ScreenFrame title="Thêm hình POSM">
      <ScrollBody contentContainerStyle={{ gap: 10 }}>
        {material ? (
          <>
            <SpokenText face="medium" color={Colors.red2}>
              {`Vị trí này đã có hình POSM: ${material.vn_name || material.name}`}
            </SpokenText>
            <PictureBox images={material.images} emptyText="Không có hình ảnh" />
          </>
        ) : null}
        <PhotoStrip
          photos={photos}
          onChange={setPhotos}
          limit={1}
          within={150}
          emptyText="Chạm vào đây để thêm ảnh POSM"
        />
        <InputTitle title="Tên" isForce value={name} onChangeText={setName} />
        <Button
          text="Lưu"
          onPress={() => void submit({ send, notice: 'Bạn tạo hình posm thành công', onSent: goBack })}
        />
      </ScrollBody>
    </ScreenFrame>
  );
}
