import { useState, type ComponentProps, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { NoteField } from '@/components/inputs/NoteField';
import { PhotoStrip } from '@/components/media/PhotoStrip';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useSubmit, type Submission } from '@/navigation/useSubmit';
import { systemAlert } from '@/platform/systemAlert';
import type { UploadFile } from '@/platform/UploadFile';

export interface Result {
  /** Nothing until something was typed. */
  note?: string;
  photos: readonly UploadFile[];
}

interface Props<Answer>
  extends
    Omit<Submission<Answer>, 'send'>,
    Pick<ComponentProps<typeof PhotoStrip>, 'within' | 'libraryWithin'> {
  title: string;
  /** Said when there is no photo, where one is needed. */
  photoMissing?: string;
  send: (result: Result) => Promise<Answer>;
  /** What else is asked for, above the note. */
  children?: ReactNode;
}

/** Shows what the work has led to. */
export function ResultForm<Answer>({
  title,
  within,
  libraryWithin,
  photoMissing,
  send,
  children,
  ...submission
}: Props<Answer>) {
  const [photos, setPhotos] = useState<readonly UploadFile[]>([]);
  const [note, setNote] = useState<string>();
  const submit = useSubmit();
  useConfirmLeave(photos.length > 0 || Boolean(note));

  function sendResult() {
    Keyboard.dismiss();
    if (photoMissing && photos.length === 0) return void systemAlert('Thông báo', photoMissing);
    return send({ note, photos });
  }

  return (
    <BarFrame title={title}>
      <ScrollBody>
        <View style={styles.photos}>
          <PhotoStrip
            photos={photos}
            onChange={setPhotos}
            within={within}
            libraryWithin={libraryWithin}
            emptyText="Tải hình ảnh kết quả xử lý"
          />
        </View>
        {children}
        <NoteField title="Ghi chú" value={note ?? ''} onChangeText={setNote} />
        <Button text="Xác nhận" onPress={() => void submit({ ...submission, send: sendResult })} />
      </ScrollBody>
    </BarFrame>
  );
}

const styles = StyleSheet.create({ photos: { marginBottom: 10 } });
