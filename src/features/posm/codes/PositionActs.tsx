import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { FootBar } from '@/components/frame/FootBar';
import { Colors } from '@/config/theme/Colors';
import { useSubmit } from '@/navigation/useSubmit';
import type { UploadFile } from '@/platform/UploadFile';

import { changeOnce } from '../shared/changeOnce';
import type { ScannedPlace } from '../scan/useScannedPlace';
import type { CodedPlace } from './findCodedPlace';
import { addCode, addMaterial, mayAct, removeCode, removeMaterial, type PositionAct } from './positionActs';
import { PosmPhotoSheet } from './PosmPhotoSheet';

interface Props extends ScannedPlace<CodedPlace> {
  /** Whether the code on the wall can be put up and taken down here, too. */
  hasCode?: boolean;
}

const looks = new Map([
  [addCode, { color: Colors.green }],
  [removeCode, { outlined: true }],
  [removeMaterial, { outlined: true }],
]);

/** What can be done with a place, at the foot of its tabs. */
export function PositionActs({ place: { position }, lookUp, showSaved, showNow, hasCode = false }: Props) {
  const [isPhotographing, setIsPhotographing] = useState(false);
  const submit = useSubmit();

  const submissionOf = (act: PositionAct, photos?: readonly UploadFile[]) => ({
    send: () =>
      changeOnce({
        name: `${position.db_id} ${act.permission}`,
        lookUp,
        isAsSeen: (now: CodedPlace) => mayAct(now.position, act),
        isDone: (now) => act.isDone(now.position),
        send: () => act.send({ position_id: position.db_id }, photos),
      }),
    notice: act.notice,
    onSent: () => void showSaved(),
    onFailed: showNow,
  });

  const button = (act: PositionAct) => (
    <Button
      key={act.text}
      text={act.text}
      disabled={!mayAct(position, act)}
      {...looks.get(act)}
      onPress={() => (act === addMaterial ? setIsPhotographing(true) : void submit(submissionOf(act)))}
    />
  );

  return (
    <>
      <FootBar>
        <View>{(hasCode ? [removeCode, removeMaterial] : [removeMaterial]).map(button)}</View>
        <View>{(hasCode ? [addCode, addMaterial] : [addMaterial]).map(button)}</View>
      </FootBar>
      {isPhotographing ? (
        <PosmPhotoSheet
          onPressCancel={() => setIsPhotographing(false)}
          submissionOf={(photos) => submissionOf(addMaterial, photos)}
        />
      ) : null}
    </>
  );
}
