import { useState } from 'react';

import { IconButton } from '@/components/buttons/IconButton';
import { ActionSheet } from '@/components/sheets/ActionSheet';
import { Colors } from '@/config/theme/Colors';
import { RatingDialog } from '@/features/tickets/shared/RatingDialog';
import { holdsUnsaved } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { isRated, type MaintenanceTicket } from '../MaintenanceTicket';
import { useTicketSteps } from '../useTicketSteps';
import type { allowedActions, MaintainAction } from './allowedActions';
import { TicketReasonDialog } from './TicketReasonDialog';

interface Props {
  ticket: MaintenanceTicket;
  /** Null until it is known. */
  allowed: ReturnType<typeof allowedActions> | null;
  /** Whether that is only what could be found out. */
  hasFailed: boolean;
  onRetry: () => void;
}

/** What the employee can do with a ticket, behind one button. */
export function MaintainActions({ ticket, allowed, hasFailed, onRetry }: Props) {
  const [isChoosing, setIsChoosing] = useState(false);
  const [dialog, setDialog] = useState<'cancel' | 'reject' | 'rate' | null>(null);
  const steps = useTicketSteps(ticket);
  const dispatch = useAppDispatch();
  const { routeKey } = useRoute();
  const { ask } = useOverlay();

  /** Nobody can comment on a ticket that has come to its end. */
  const closing = (act: () => void) => () =>
    holdsUnsaved(routeKey)
      ? ask({
          message: 'Bình luận bạn đang viết chưa được gửi, và sẽ mất khi yêu cầu kết thúc.',
          yes: 'Tiếp tục',
          no: 'Quay lại',
          suggests: 'no',
          onYes: act,
        })
      : act();

  const step = { item: ticket };
  const opens: Record<MaintainAction, () => void> = {
    edit: () => dispatch(actions.navChangeScreen({ screenName: 'EDIT_MAINTAIN_NEW_SCREEN', ...step })),
    cancel: closing(() => setDialog('cancel')),
    receive: () =>
      dispatch(actions.navChangeScreen({ screenName: 'MAINTAIN_INFORMED_CONTRACTOR_SCREEN', ...step })),
    complete: () => dispatch(actions.navChangeScreen({ screenName: 'MAINTAIN_COMPLETE_SCREEN', ...step })),
    reject: () => setDialog('reject'),
    confirm: closing(() =>
      dispatch(
        actions.navChangeScreen({
          screenName: 'MAINTAIN_CONFIRM_SCREEN',
          ...step,
          onConfirmSuccess: () => setDialog('rate'),
        }),
      ),
    ),
    rate: () => setDialog('rate'),
  };
  const nothingToDo = hasFailed
    ? 'Chưa tải được những thao tác của bạn'
    : 'Hiện bạn không có thao tác nào với yêu cầu này';
  const onClose = () => setDialog(null);
  /** A colleague may rate the work while the dialog is open. */
  const hasRating = isRated(ticket);

  return (
    <>
      <IconButton icon="more-vertical" color={Colors.white} onPress={() => setIsChoosing(true)} />
      <ActionSheet
        visible={isChoosing && allowed !== null}
        title={allowed?.length === 0 ? nothingToDo : undefined}
        actions={[
          ...(allowed ?? []).map(({ action, text }) => ({ text, onPress: opens[action] })),
          ...(hasFailed ? [{ text: 'Thử lại', onPress: onRetry }] : []),
        ]}
        onClose={() => setIsChoosing(false)}
      />
      {dialog === 'cancel' ? (
        <TicketReasonDialog
          onClose={onClose}
          title="Huỷ Yêu cầu"
          question="Bạn có chắc chắn muốn hủy yêu cầu ?"
          send={steps.cancel}
          notice="Bạn đã hủy ticket thành công"
        />
      ) : null}
      {dialog === 'reject' ? (
        <TicketReasonDialog
          onClose={onClose}
          title="Từ chối"
          question="Bạn có chắc chắn muốn từ chối ?"
          send={steps.reject}
          notice="Bạn đã từ chối ticket thành công!"
        />
      ) : null}
      {dialog === 'rate' ? (
        <RatingDialog
          onClose={onClose}
          isDue={!hasRating}
          disabled={hasRating}
          given={hasRating ? ticket.feedback : null}
          question="Bạn có hài lòng với bảo trì ?"
          button="Gửi đánh giá"
          send={steps.rate}
          notice="Cảm ơn đánh giá của bạn"
        />
      ) : null}
    </>
  );
}
