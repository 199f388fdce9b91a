import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { FootBar } from '@/components/frame/FootBar';
import { Colors } from '@/config/theme/Colors';
import { agrees } from '@/data/once/agrees';
import { saysDone } from '@/data/once/saysDone';
import { useSubmit } from '@/navigation/useSubmit';
import type { UploadFile } from '@/platform/UploadFile';
import { useAppSelector } from '@/store/hooks';

import type { ScannedPlace } from '../scan/useScannedPlace';
import type { CodedPlace, CodedPosition } from './findCodedPlace';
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

const photographedAt = ({ marketingPOSMTracking }: CodedPosition) => marketingPOSMTracking?.created_at ?? '';

/** What can be done with a place, at the foot of its tabs. */
export function PositionActs({ place: { position }, change, showSaved, hasCode = false }: Props) {
  const [isPhotographing, setIsPhotographing] = useState(false);
  const submit = useSubmit();
  const employee_id = useAppSelector(({ user }) => user.employee_id);

  const submissionOf = (act: PositionAct, photos?: readonly UploadFile[]) => ({
    send: () =>
      change({
        name: `${act.permission} of place ${position.db_id}`,
        content: photos ?? null,
        watch: ({ position: now }) => [
          now.status,
          now.marketingPOSM?.name,
          photographedAt(now),
          mayAct(now, act),
        ],
        markOf: ({ position: now }) => photographedAt(now),
        isDone: ({ position: now }, mark) =>
          act.isDone(now) &&
          (act !== addMaterial ||
            (photographedAt(now) !== mark && agrees(now.marketingPOSMTracking, { user: { employee_id } }))),
        send: async () => saysDone(await act.send({ position_id: position.db_id }, photos)),
      }),
    notice: act.notice,
    onSent: showSaved,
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
