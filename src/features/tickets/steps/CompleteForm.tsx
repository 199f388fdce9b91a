import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { MoneyField } from '@/components/inputs/MoneyField';
import { NoteField } from '@/components/inputs/NoteField';
import { PhotoStrip } from '@/components/media/PhotoStrip';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { useSubmit, type Submission } from '@/navigation/useSubmit';
import type { UploadFile } from '@/platform/UploadFile';

export interface Completion {
  /** Whole đồng. */
  cost: number;
  /** Nothing until something was typed. */
  note?: string;
  photos: readonly UploadFile[];
}

interface Props extends Omit<Submission<unknown>, 'send'> {
  title: string;
  /** New photos are scaled down to fit into a square of this side. */
  photosWithin?: number;
  send: (completion: Completion) => Promise<unknown>;
}

/** Reports that the work is done: what it looks like now, and what it cost. */
export function CompleteForm({ title, photosWithin, send, ...submission }: Props) {
  const [photos, setPhotos] = useState<readonly UploadFile[]>([]);
  const [cost, setCost] = useState<number | null>(null);
  const [note, setNote] = useState<string>();
  const submit = useSubmit();

  function sendCompletion() {
    Keyboard.dismiss();
    return send({ cost: cost ?? 0, note, photos });
  }

  return (
    <BarFrame title={title}>
      <ScrollBody>
        <View style={styles.photos}>
          <PhotoStrip
            photos={photos}
            onChange={setPhotos}
            within={photosWithin}
            emptyText="Tải hình ảnh kết quả xử lý"
          />
        </View>
        <MoneyField
          title="Chi phí"
          value={cost}
          onChangeValue={setCost}
          inputProps={{ autoFocus: true, placeholder: 'Chi phí' }}
        >
          <Text color={Colors.warm_grey} style={styles.unit}>
            Đơn vị tính: VNĐ
          </Text>
        </MoneyField>
        <NoteField title="Ghi chú" value={note ?? ''} onChangeText={setNote} />
        <Button text="Xác nhận" onPress={() => void submit({ ...submission, send: sendCompletion })} />
      </ScrollBody>
    </BarFrame>
  );
}

const styles = StyleSheet.create({ photos: { marginBottom: 10 }, unit: { textAlign: 'right' } });
