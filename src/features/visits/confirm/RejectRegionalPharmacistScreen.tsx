import { useEffect, useRef, useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { NoteField } from '@/components/inputs/NoteField';
import { useLatest } from '@/data/once/useLatest';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { useAppSelector } from '@/store/hooks';

import { answerVisit, visitAnswerNews, type AnswerableVisit, type VisitSearch } from './answerVisit';

export interface RejectionParams {
  data: AnswerableVisit;
  /** Where the visit is listed. */
  search: VisitSearch;
  /** Told whether the visit was rejected, once the screen has gone back. */
  returnFromRejectRegionalPharmacistScreen: (isRejected: boolean) => void;
}

/** Asks why a store rejects a visit, and does it. */
export function RejectRegionalPharmacistScreen() {
  const { params, goBack } = useRoute<'RejectRegionalPharmacistScreen'>();
  const { search, returnFromRejectRegionalPharmacistScreen } = params;
  const visit = useLatest(visitAnswerNews, params.data, 'db_id');
  const by = useAppSelector((state) => state.user.employee_id);
  const [reason, setReason] = useState<string>();
  const isRejected = useRef(false);
  const submit = useSubmit();
  useConfirmLeave(Boolean(reason));
  useEffect(
    () => () => returnFromRejectRegionalPharmacistScreen(isRejected.current),
    [returnFromRejectRegionalPharmacistScreen],
  );

  const send = () =>
    void submit({
      send: () => answerVisit({ visit, search, isTrue: false, description: reason, by }),
      onSent: () => {
        isRejected.current = true;
        goBack();
      },
      failure: { fallback: 'Xử lý không thành công, vui lòng thử lại' },
    });

  return (
    <BarFrame title="Từ chối">
      <ScrollBody>
        <NoteField
          title="Lý do của bạn"
          placeholder="Nội dung..."
          value={reason ?? ''}
          onChangeText={setReason}
        />
      </ScrollBody>
      <Button text="Gửi ngay" onPress={send} style={{ marginVertical: 0, borderRadius: 0 }} />
    </BarFrame>
  );
}
