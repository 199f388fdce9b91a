import { useState } from 'react';

import { CASH_ASKED_STORE } from '@/config/settings';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import type { CashCollection, NewCashCollection } from '@/store/cash/CashCollection';
import { useAppSelector } from '@/store/hooks';

import { CancelDialog } from '../CancelDialog';
import { isOpenOrder, type CashUser } from '../cashTexts';
import { ModalConfirm } from '../comparison/ModalConfirm';
import { RecordedBeforeError, type CashCreation } from './useCashCreation';

interface Options {
  creation: CashCreation;
  user: CashUser;
  /** The order stands, or was taken back again: nothing is left to do here. */
  onEnd: () => void;
}

const WITHOUT_AX =
  'Không lấy được doanh thu AX, hệ thống sẽ tự động đối chiếu doanh thu sau. Vui lòng bấm “OK“ để tiếp tục hoàn thành đơn!';

/** Some stores are only worked for after a question. */
export function useStoreQuestion() {
  const { ask } = useOverlay();
  return (storeCode: string, onYes: () => void) => {
    if (!storeCode || storeCode !== CASH_ASKED_STORE) return onYes();
    ask({
      message: `Đang tạo đơn thu hộ cho Nhà thuốc ${storeCode}, bạn có muốn tiếp tục`,
      onYes,
    });
  };
}

/** Creates an order, and shows what the service makes of it, with the way to take it back. */
export function useOrderCreation({ creation, user, onEnd }: Options) {
  const [created, setCreated] = useState<CashCollection | null>(null);
  const [isCancelling, setIsCancelling] = useState(false);
  const [reason, setReason] = useState('');
  /** Whoever was quicker than the list's own question is known from the sign-in. */
  const signedIn = useAppSelector((state) => state.user);
  const { ask, tell } = useOverlay();
  const submit = useSubmit();

  function show(order: CashCollection) {
    if (!order.revenueDetails.some(({ axRetrieveFailed }) => axRetrieveFailed)) return setCreated(order);
    tell({ message: WITHOUT_AX, button: 'OK', onClose: () => setCreated(order) });
  }

  /** Goes back from the question for a reason to the order, which still stands. */
  function keepOrder(typedReason: string) {
    setReason(typedReason);
    setIsCancelling(false);
  }

  const createOrder = (input: NewCashCollection) =>
    void submit({
      send: () =>
        creation.create(input).catch((error: unknown) => {
          if (error instanceof RecordedBeforeError) return error;
          throw error;
        }),
      onSent: (outcome) => {
        if (!(outcome instanceof RecordedBeforeError)) return show(outcome);
        ask({
          message: outcome.message,
          yes: 'Vẫn tạo đơn',
          no: 'Không tạo',
          suggests: 'no',
          onYes: () => {
            creation.accept(outcome.orders);
            createOrder(input);
          },
        });
      },
    });

  const dialogs = created ? (
    <>
      <ModalConfirm
        order={created}
        user={user ?? signedIn}
        onPressGo={onEnd}
        onPressCancel={() => setIsCancelling(true)}
      />
      {isCancelling ? (
        <CancelDialog
          title="Lí do"
          backText="Quay lại"
          order={created}
          draft={reason}
          onCancelled={onEnd}
          onMoved={(now) => {
            if (now && isOpenOrder(now)) setCreated(now);
            else onEnd();
          }}
          onFailed={keepOrder}
          onClose={keepOrder}
        />
      ) : null}
    </>
  ) : null;

  return { createOrder, dialogs };
}
