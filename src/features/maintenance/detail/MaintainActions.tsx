import { useState } from 'react';

import { IconButton } from '@/components/buttons/IconButton';
import { ActionSheet } from '@/components/sheets/ActionSheet';
import { Colors } from '@/config/theme/Colors';
import { RatingDialog } from '@/features/tickets/shared/RatingDialog';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { MaintenanceTicket } from '../MaintenanceTicket';
import type { MaintainStepParams } from '../steps/useMaintainStep';
import { useTicketSteps } from '../useTicketSteps';
import type { allowedActions, MaintainAction } from './allowedActions';
import { TicketReasonDialog } from './TicketReasonDialog';

interface Props extends Required<Pick<MaintainStepParams, 'onRefresh'>> {
  ticket: MaintenanceTicket;
  /** Null until it is known. */
  allowed: ReturnType<typeof allowedActions> | null;
  /** Whether that is only what could be found out. */
  hasFailed: boolean;
}

/** What the employee can do with a ticket, behind one button. */
export function MaintainActions({ ticket, allowed, hasFailed, onRefresh }: Props) {
  const [isChoosing, setIsChoosing] = useState(false);
  const [dialog, setDialog] = useState<'cancel' | 'reject' | 'rate' | null>(null);
  const steps = useTicketSteps(ticket);
  const dispatch = useAppDispatch();

  const step = { item: ticket, onRefresh };
  const opens: Record<MaintainAction, () => void> = {
    edit: () => dispatch(actions.navChangeScreen({ screenName: 'EDIT_MAINTAIN_NEW_SCREEN', ...step })),
    cancel: () => setDialog('cancel'),
    receive: () =>
      dispatch(actions.navChangeScreen({ screenName: 'MAINTAIN_INFORMED_CONTRACTOR_SCREEN', ...step })),
    complete: () => dispatch(actions.navChangeScreen({ screenName: 'MAINTAIN_COMPLETE_SCREEN', ...step })),
    reject: () => setDialog('reject'),
    confirm: () =>
      dispatch(
        actions.navChangeScreen({
          screenName: 'MAINTAIN_CONFIRM_SCREEN',
          ...step,
          onConfirmSuccess: () => setDialog('rate'),
        }),
      ),
    rate: () => setDialog('rate'),
  };
  const nothingToDo = hasFailed
    ? 'Chưa tải được những thao tác của bạn'
    : 'Hiện bạn không có thao tác nào với yêu cầu này';
  const ends = { onClose: () => setDialog(null), onSent: onRefresh, onFailed: () => onRefresh() };

  return (
    <>
      <IconButton icon="more-vertical" color={Colors.white} onPress={() => setIsChoosing(true)} />
      <ActionSheet
        visible={isChoosing && allowed !== null}
        title={allowed?.length === 0 ? nothingToDo : undefined}
        actions={[
          ...(allowed ?? []).map(({ action, text }) => ({ text, onPress: opens[action] })),
          ...(hasFailed ? [{ text: 'Thử lại', onPress: () => onRefresh() }] : []),
        ]}
        onClose={() => setIsChoosing(false)}
      />
      {dialog === 'cancel' ? (
        <TicketReasonDialog
          {...ends}
          title="Huỷ Yêu cầu"
          question="Bạn có chắc chắn muốn hủy yêu cầu ?"
          send={steps.cancel}
          notice="Bạn đã hủy ticket thành công"
        />
      ) : null}
      {dialog === 'reject' ? (
        <TicketReasonDialog
          {...ends}
          title="Từ chối"
          question="Bạn có chắc chắn muốn từ chối ?"
          send={steps.reject}
          notice="Bạn đã từ chối ticket thành công!"
        />
      ) : null}
      {dialog === 'rate' ? (
        <RatingDialog
          {...ends}
          isDue
          question="Bạn có hài lòng với bảo trì ?"
          button="Gửi đánh giá"
          send={steps.rate}
          notice="Cảm ơn đánh giá của bạn"
        />
      ) : null}
    </>
  );
}
