import { ReasonDialog } from '@/components/dialogs/ReasonDialog';
import { cancelOrder } from '@/data/calls/changeCashOrder';
import { MovedOnError } from '@/data/once/MovedOnError';
import type { CashCollection } from '@/store/cash/CashCollection';

import { totalOf, vnd } from './cashTexts';

interface Props {
  order: CashCollection;
  onCancelled?: () => void;
  /** It has changed meanwhile: gets it as it is now, where that is known. */
  onMoved?: (now?: CashCollection) => void;
  /** It could not be taken back, for another reason. Without this the dialog stays open. */
  onFailed?: (draft: string) => void;
  onClose: (draft: string) => void;
  title?: string;
  draft?: string;
  backText?: string;
  placeholder?: string;
}

/** Takes an order back, for a reason. */
export const CancelDialog = ({
  order,
  onCancelled,
  onMoved,
  onFailed,
  title = 'Lý do huỷ đơn',
  backText = 'Cancel',
  placeholder = 'Lý do hủy đơn',
  ...dialog
}: Props) => (
  <ReasonDialog
    {...dialog}
    title={title}
    backText={backText}
    sendText="Ok"
    placeholder={placeholder}
    about={`Đơn #${order.id} · ${vnd(totalOf(order))}`}
    missing="Vui lòng nhập lý do huỷ đơn"
    submission={(reason) => ({
      send: () => cancelOrder(order, reason),
      notice: 'Đã huỷ đơn thành công !!',
      failure: { fallback: 'Huỷ không thành công' },
      onSent: onCancelled,
      onFailed: (error) => {
        if (error instanceof MovedOnError) onMoved?.(error.now as CashCollection | undefined);
        else onFailed?.(reason);
      },
    })}
  />
);
