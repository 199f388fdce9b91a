import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { StatusChip } from '@/components/details/StatusChip';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { NoteField } from '@/components/inputs/NoteField';
import { PhotoTiles } from '@/components/media/PhotoTiles';
import { Title } from '@/components/Title';
import { checkListColorOf, isClosedLine } from '@/config/checkListStatus';
import { OnePhotoSheet } from '@/features/posm/shared/OnePhotoSheet';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import type { UploadFile } from '@/platform/UploadFile';
import { useAppSelector } from '@/store/hooks';

import { receiveLine, type OpenedLine } from './receiveLine';

export interface LineReceiptParams {
  item: OpenedLine;
  /** Called when the line was received, by whomever, or may have been. */
  onRefresh?: () => void;
}

/** Receives one line of a check list, with a photo and a note where there is something to say. */
export function PosmReceiveScreen() {
  const { params, goBack } = useRoute<'POSM_RECEIVE_SCREEN'>();
  const [line, setLine] = useState(params.item);
  const [photo, setPhoto] = useState<UploadFile>();
  const [note, setNote] = useState('');
  const [isChoosing, setIsChoosing] = useState(false);
  const employeeId = useAppSelector(({ user }) => user.employee_id);
  const submit = useSubmit();
  useConfirmLeave(photo !== undefined || note !== '');

  function show(now?: OpenedLine) {
    setLine((seen) => ({ ...seen, ...now }));
    params.onRefresh?.();
  }

  const receive = () =>
    void submit({
      send: () => receiveLine(line, { store_node: note.trim(), image: photo }, employeeId, { tell: show }),
      notice: 'Bạn đã  nhận posm thành công',
      onSent: goBack,
    });

  return (
    <BarFrame title="Xác nhận">
      <ScrollBody>
        <Card style={{ marginBottom: 10 }}>
          <Title>{line.item_info?.name}</Title>
          {isClosedLine(line) ? (
            <StatusChip text={line.status ?? ''} color={checkListColorOf(line.status_id)} />
          ) : null}
          <PhotoTiles
            images={photo ? [photo.uri] : []}
            limit={1}
            emptyText="Upload hình ảnh"
            onAdd={() => setIsChoosing(true)}
            onRemove={() => setPhoto(undefined)}
          />
        </Card>
        <NoteField title="Ghi chú (nếu có)" placeholder="Ghi chú" value={note} onChangeText={setNote} />
      </ScrollBody>
      <FootBar>
        <Button text="Tiếp tục" disabled={isClosedLine(line)} onPress={receive} />
      </FootBar>
      <OnePhotoSheet
        visible={isChoosing}
        within={500}
        quality={0.5}
        onPick={setPhoto}
        onClose={() => setIsChoosing(false)}
      />
    </BarFrame>
  );
}
