import { useState } from 'react';

import { IconButton } from '@/components/buttons/IconButton';
import { ActionSheet } from '@/components/sheets/ActionSheet';
import { Colors } from '@/config/theme/Colors';

import type { MaintenanceTicket } from '../MaintenanceTicket';
import { useTicketSteps } from '../useTicketSteps';
import type { allowedActions, MaintainAction } from './allowedActions';
import { ReasonDialog } from './ReasonDialog';

interface Props {
  ticket: MaintenanceTicket;
  allowed: ReturnType<typeof allowedActions>;
  onChanged: (ticket: MaintenanceTicket) => void;
  /** Shows the ticket as it is now. */
  onReload: () => void;
}

/** What the employee can do with a ticket, behind one button. */
export function MaintainActions({ ticket, allowed, onChanged, onReload }: Props) {
  const [isChoosing, setIsChoosing] = useState(false);
  const [dialog, setDialog] = useState<'cancel' | 'reject' | null>(null);
  const steps = useTicketSteps(ticket);

  const actions: Partial<Record<MaintainAction, () => void>> = {
    cancel: () => setDialog('cancel'),
    reject: () => setDialog('reject'),
  };
  const offered = allowed.flatMap(({ action, text }) => {
    const onPress = actions[action];
    return onPress ? { text, onPress } : [];
  });
  const ends = { onClose: () => setDialog(null), onSent: onChanged, onFailed: onReload };

  return (
    <>
      <IconButton icon="more-vertical" color={Colors.white} onPress={() => setIsChoosing(true)} />
      <ActionSheet
        visible={isChoosing}
        title={offered.length === 0 ? 'Hiện bạn không có thao tác nào với yêu cầu này' : undefined}
        actions={offered}
        onClose={() => setIsChoosing(false)}
      />
      {dialog === 'cancel' ? (
        <ReasonDialog
          {...ends}
          title="Huỷ Yêu cầu"
          question="Bạn có chắc chắn muốn hủy yêu cầu ?"
          send={steps.cancel}
          notice="Bạn đã hủy ticket thành công"
        />
      ) : null}
      {dialog === 'reject' ? (
        <ReasonDialog
          {...ends}
          title="Từ chối"
          question="Bạn có chắc chắn muốn từ chối ?"
          send={steps.reject}
          notice="Bạn đã từ chối ticket thành công!"
        />
      ) : null}
    </>
  );
}
