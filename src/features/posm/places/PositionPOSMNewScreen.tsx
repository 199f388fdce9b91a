import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { InputTitle } from '@/components/inputs/InputTitle';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import type { UploadFile } from '@/platform/UploadFile';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { ScannedPlace } from '../scan/useScannedPlace';
import { photoOf } from '../shared/photoOf';
import { PositionPhoto } from './PositionPhoto';
import type { PosmScanRecord } from './PosmScanRecord';
import { savePosition } from './savePosition';
import { sizeOf } from './sizeOf';

const sides = { width: 'Width', height: 'Height' } as const;

type Side = keyof typeof sides;

/** What was changed and is still to be sent. It stays when the place is looked up anew. */
type Draft = Partial<Record<Side, string>> & { photo?: UploadFile };

/** The tab "Vị trí POSM": a place with its photo and its size, which can be changed. */
export function PositionPOSMNewScreen({ place, lookUp, showSaved, showNow }: ScannedPlace<PosmScanRecord>) {
  const { Position: position } = place;
  const [draft, setDraft] = useState<Draft>({});
  const change = (part: Draft) => setDraft((held) => ({ ...held, ...part }));
  const { tell } = useOverlay();
  const submit = useSubmit();
  const dispatch = useAppDispatch();

  const textOf = (side: Side) => draft[side] ?? String(position[side] || '');

  function send() {
    const texts = [textOf('width'), textOf('height')];
    const [width, height] = texts.map(sizeOf);
    if (!texts.every((text) => text.trim())) return void tell({ message: 'Bạn chưa nhập kích thước' });
    if (!width || !height) return void tell({ message: 'kích thước không hợp lệ' });
    return savePosition(position, { width, height, photo: draft.photo }, lookUp);
  }

  const save = () =>
    void submit({
      send,
      notice: 'Bạn đã cập nhật  thành công',
      onSent: () => {
        setDraft({});
        void showSaved();
      },
      onFailed: showNow,
    });

  return (
    <View style={{ flex: 1 }}>
      <ScrollBody>
        <PositionPhoto saved={photoOf(position)} picked={draft.photo} onPick={(photo) => change({ photo })} />
        <Card style={{ marginHorizontal: 0 }}>
          <TextValueSpaceBetween text="Vị trí" value={position.name} />
          <TextValueSpaceBetween text="Kênh" value={position.channel?.name_vi || position.channel?.name_en} />
        </Card>
        {(['width', 'height'] as const).map((side) => (
          <InputTitle
            key={side}
            title={sides[side]}
            value={textOf(side)}
            onChangeText={(text) => change({ [side]: text })}
            inputProps={{ keyboardType: 'numeric', returnKeyType: 'next' }}
          />
        ))}
      </ScrollBody>
      <FootBar>
        <Button text="Xác nhận" onPress={save} />
        <Button
          text="Bảo trì"
          outlined
          onPress={() =>
            dispatch(actions.navChangeScreen({ screenName: 'CREATE_MAINTAIN_REQUEST_CREEN', posm: place }))
          }
        />
      </FootBar>
    </View>
  );
}
