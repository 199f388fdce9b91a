import type { Dispatch, SetStateAction } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { InputTitle } from '@/components/inputs/InputTitle';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { ScannedPlace } from '../scan/useScannedPlace';
import { photoOf } from '../shared/photoOf';
import { sides, textOf, type PositionDraft } from './PositionDraft';
import { PositionPhoto } from './PositionPhoto';
import type { PosmScanRecord } from './PosmScanRecord';
import { savePosition } from './savePosition';
import { sizeOf } from './sizeOf';

const titles = { width: 'Width', height: 'Height' };

interface Props extends ScannedPlace<PosmScanRecord> {
  draft: PositionDraft;
  setDraft: Dispatch<SetStateAction<PositionDraft>>;
}

/** The tab "Vị trí POSM": a place with its photo and its size, which can be changed. */
export function PositionPOSMNewScreen({
  place,
  store,
  change: changePlace,
  showSaved,
  draft,
  setDraft,
}: Props) {
  const { Position: position } = place;
  const change = (part: PositionDraft) => setDraft((held) => ({ ...held, ...part }));
  const { tell } = useOverlay();
  const submit = useSubmit();
  const dispatch = useAppDispatch();

  function send() {
    const texts = sides.map((side) => textOf(draft, position, side));
    const [width, height] = texts.map(sizeOf);
    if (!texts.every((text) => text.trim())) return void tell({ message: 'Bạn chưa nhập kích thước' });
    if (!width || !height) return void tell({ message: 'kích thước không hợp lệ' });
    return changePlace(savePosition(position.id, { width, height, photo: draft.photo }));
  }

  const save = () =>
    void submit({
      send,
      notice: 'Bạn đã cập nhật  thành công',
      onSent: (now) => {
        setDraft({});
        void showSaved(now);
      },
    });

  return (
    <View style={{ flex: 1 }}>
      <ScrollBody>
        <PositionPhoto saved={photoOf(position)} picked={draft.photo} onPick={(photo) => change({ photo })} />
        <Card style={{ marginHorizontal: 0 }}>
          <TextValueSpaceBetween text="Vị trí" value={position.name} />
          <TextValueSpaceBetween text="Kênh" value={position.channel?.name_vi || position.channel?.name_en} />
        </Card>
        {sides.map((side) => (
          <InputTitle
            key={side}
            title={titles[side]}
            value={textOf(draft, position, side)}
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
            dispatch(
              actions.navChangeScreen({ screenName: 'CREATE_MAINTAIN_REQUEST_CREEN', posm: place, store }),
            )
          }
        />
      </FootBar>
    </View>
  );
}
