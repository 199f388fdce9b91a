import { useState } from 'react';

import { IconButton } from '@/components/buttons/IconButton';
import { BarButton } from '@/components/frame/BarButton';
import { ActionSheet } from '@/components/sheets/ActionSheet';
import { Colors } from '@/config/theme/Colors';
import { ticketServiceOf } from '@/data/calls/tickets/ticketServiceOf';
import { holdsUnsaved } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { useAppDispatch } from '@/store/hooks';
import type { RequestTicketDetail } from '@/store/tickets/RequestTicketState';

import { RatingDialog } from '../shared/RatingDialog';
import { EditDialog } from '../steps/EditDialog';
import type { TicketKind } from '../TicketKind';
import { useTicketActs } from '../useTicketActs';

interface Props {
  kind: TicketKind;
  ticket: RequestTicketDetail;
  /** The detail shows what became of the ticket, instead of closing after most actions. */
  staysOpen?: boolean;
}

/** What the service lets the employee do with this very ticket: a button in the bar, or a sheet for several. */
export function TicketActions({ kind, ticket, staysOpen = false }: Props) {
  const [isChoosing, setIsChoosing] = useState(false);
  const [dialog, setDialog] = useState<'edit' | 'rating' | null>(null);
  const { routeKey, goBack } = useRoute();
  /** A comment or photos that wait to be sent keep the detail open, too. */
  const closes = () => !staysOpen && !holdsUnsaved(routeKey);
  const onDone = () => closes() && goBack();
  const dispatch = useAppDispatch();
  const overlay = useOverlay();
  const submit = useSubmit();
  const acts = useTicketActs(kind, ticket);
  // A rating is about the work, whatever else has changed since.
  const { db_id, feedbacked, storeMaintenanceFeedback } = ticket;
  const { rate } = useTicketActs(kind, { db_id, feedbacked });

  const cancel = () => submit({ send: acts.cancel, notice: 'Đóng yêu cầu thành công', onSent: onDone });
  const confirm = () =>
    submit({
      send: acts.confirm,
      notice: 'Bạn đã xác nhận thành công!',
      onSent: () => setDialog('rating'),
    });

  const closeDialog = () => setDialog(null);

  const step = () => ({ request: ticket, key: closes() ? routeKey : undefined });
  const actions = [
    { verb: 'edit', text: 'Chỉnh sửa', onPress: () => setDialog('edit') },
    {
      verb: 'cancel',
      text: 'Huỷ Yêu cầu',
      onPress: () =>
        overlay.ask({
          message: 'Bạn có chắc chắn muốn hủy yêu cầu ?',
          // "Huỷ" would be taken for the yes.
          no: 'Không',
          onYes: () => void cancel(),
        }),
    },
    { verb: 'informContractor', text: 'Tiếp nhận', onPress: () => dispatch(kind.opens.receive(step())) },
    { verb: 'complete', text: 'Hoàn Thành', onPress: () => dispatch(kind.opens.complete(step())) },
    { verb: 'feedback', text: 'Đánh giá', onPress: () => setDialog('rating') },
    {
      verb: 'confirm',
      text: 'Xác nhận',
      onPress: () =>
        overlay.ask({
          message: 'Bạn có chắc chắn muốn xác nhận hoàn thành yêu cầu ?',
          onYes: () => void confirm(),
        }),
    },
  ];
  const allowed = actions.filter(
    ({ verb }) =>
      kind.detail.mayAct(ticket) &&
      ticket.apiPermissions?.includes(verb + kind.subject) &&
      (verb !== 'confirm' || ticketServiceOf(kind.name).confirm),
  );
  const [only] = allowed;

  return (
    <>
      {allowed.length > 1 ? (
        <IconButton icon="more-vertical" color={Colors.white} onPress={() => setIsChoosing(true)} />
      ) : only ? (
        <BarButton {...only} />
      ) : null}
      <ActionSheet visible={isChoosing} actions={allowed} onClose={() => setIsChoosing(false)} />
      {dialog === 'edit' ? (
        <EditDialog kind={kind} ticket={ticket} onClose={closeDialog} onSent={onDone} />
      ) : null}
      {dialog === 'rating' ? (
        <RatingDialog
          {...kind.rating}
          given={feedbacked ? storeMaintenanceFeedback : null}
          send={rate}
          notice="Gửi đánh giá thành công"
          onClose={closeDialog}
          onSent={onDone}
        />
      ) : null}
    </>
  );
}
