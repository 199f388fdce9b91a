import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { InputTitle } from '@/components/inputs/InputTitle';
import type { Edits } from '@/components/utils/useEdits';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { ScannedPlace } from '../scan/useScannedPlace';
import { photoOf } from '../shared/photoOf';
import { sides, type PositionForm } from './PositionForm';
import { PositionPhoto } from './PositionPhoto';
import type { PosmScanRecord } from './PosmScanRecord';
import { savePosition } from './savePosition';
import { sizeOf } from './sizeOf';

const titles = { width: 'Width', height: 'Height' };

interface Props extends ScannedPlace<PosmScanRecord> {
  edits: Edits<PositionForm>;
}

/** The tab "Vị trí POSM": a place with its photo and its size, which can be changed. */
export function PositionPOSMNewScreen({ place, store, change, showSaved, edits }: Props) {
  const { Position: position } = place;
  const { form, edit, movedOn, reset } = edits;
  const picked = typeof form.photo === 'string' ? undefined : (form.photo ?? undefined);
  const { tell } = useOverlay();
  const submit = useSubmit();
  const dispatch = useAppDispatch();

  function send() {
    const texts = sides.map((side) => form[side]);
    const [width, height] = texts.map(sizeOf);
    if (!texts.every((text) => text.trim())) return void tell({ message: 'Bạn chưa nhập kích thước' });
    if (!width || !height) return void tell({ message: 'kích thước không hợp lệ' });
    return change(savePosition(position.id, { width, height, photo: picked }));
  }

  const save = () =>
    void submit({
      send,
      notice: 'Bạn đã cập nhật  thành công',
      onSent: (now) => {
        reset();
        void showSaved(now);
      },
    });

  return (
    <View style={{ flex: 1 }}>
      <ScrollBody>
        <PositionPhoto
          saved={photoOf(position)}
          picked={picked}
          onPick={(photo) => edit({ photo })}
          movedOn={movedOn('photo', () => 'ảnh dưới đây')}
        />
        <Card style={{ marginBottom: 10 }}>
          <TextValueSpaceBetween text="Vị trí" value={position.name} />
          <TextValueSpaceBetween text="Kênh" value={position.channel?.name_vi || position.channel?.name_en} />
        </Card>
        {sides.map((side) => (
          <InputTitle
            key={side}
            title={titles[side]}
            value={form[side]}
            onChangeText={(text) => edit({ [side]: text })}
            error={movedOn(side)}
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
            dispatch(
              actions.navChangeScreen({ screenName: 'CREATE_MAINTAIN_REQUEST_CREEN', posm: place, store }),
            )
          }
        />
      </FootBar>
    </View>
  );
}
