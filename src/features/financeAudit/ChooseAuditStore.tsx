import { useState } from 'react';

import type { AuditGraphqlGetInfoConnectionAndSessionAuditQuery } from '@/__generated__/AuditGraphqlGetInfoConnectionAndSessionAuditQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { RecordView } from '@/components/details/RecordView';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { ChoiceField } from '@/components/inputs/ChoiceField';
import { InputTitle } from '@/components/inputs/InputTitle';
import { fixedList } from '@/components/lists/fixedList';
import { storeText } from '@/components/stores/storeText';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { GUIDE_CONFIRM_AUDIT } from '@/features/help/shared/guides/GUIDE_CONFIRM_AUDIT';
import { useOverlay } from '@/navigation/useOverlay';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { sessionsQuery, type AuditSession } from './AuditSession';

/** Why an audit can't be confirmed now. */
const refusals: Partial<Record<string, string>> = {
  New: 'Kỳ kiểm toán này chưa được bắt đầu',
  Cancelled: 'Kỳ kiểm toán này đã bị hủy',
  Calculating: 'Kỳ kiểm toán này đã hoàn thành',
};

/** The store whose finance audit is to be confirmed: at first the employee's own. */
export function ChooseAuditStore() {
  const { employee_id, store } = useAppSelector(({ user }) => user);
  const answer = useGraphQuery<AuditGraphqlGetInfoConnectionAndSessionAuditQuery>(
    sessionsQuery,
    {},
    { force: true },
  );
  const { couchDBUserContext: account, financeCheckInventory: sessions } = answer.data ?? {};
  const [chosenId, setChosenId] = useState<number>();
  const chosen =
    sessions?.find(({ db_id }) => db_id === chosenId) ??
    sessions?.findLast((session) => store && session.store?.db_id === store.db_id);
  const dispatch = useAppDispatch();
  const { tell } = useOverlay();

  const open = (session: AuditSession) =>
    session.status === 'Processing'
      ? dispatch(actions.navListRegionAudit({ currentInfoDb: session }))
      : tell({
          message: refusals[session.status ?? ''] ?? 'Không thể bắt đầu kỳ kiểm toán này',
          button: 'OK',
        });

  return (
    <ScreenFrame title="Chọn cửa hàng" guide={GUIDE_CONFIRM_AUDIT}>
      <RecordView
        query={answer}
        record={account && sessions?.length ? sessions : null}
        emptyText="Chưa có thông tin task kiểm toán"
      >
        {(running) => (
          <>
            <ChoiceField
              title="Chọn cửa hàng"
              placeholder="Chưa chọn..."
              source={fixedList(running)}
              labelOf={({ store: audited }) => storeText({ code: audited?.code, address: audited?.address })}
              value={chosen}
              onChange={({ db_id }) => setChosenId(db_id)}
            />
            <InputTitle title="Mã nhân viên" value={employee_id} inputProps={{ editable: false }} />
            <Button text="Xong" disabled={!chosen} onPress={() => chosen && open(chosen)} />
          </>
        )}
      </RecordView>
    </ScreenFrame>
  );
}
