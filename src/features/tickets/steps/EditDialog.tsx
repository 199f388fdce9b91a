import dayjs from 'dayjs';
import { useState } from 'react';

import { DateTimeField } from '@/components/dates/DateTimeField';
import { FormDialog } from '@/components/dialogs/FormDialog';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { NoteField } from '@/components/inputs/NoteField';
import { dateText } from '@/components/utils/dateText';
import { useEdits } from '@/components/utils/useEdits';
import { useAppDispatch } from '@/store/hooks';
import type { RequestTicketDetail } from '@/store/tickets/RequestTicketState';
import type { Category } from '@/store/user/ticketFilter';

import { usePriorities } from '../form/usePriorities';
import { PriorityChoice } from '../shared/PriorityChoice';
import type { TicketKind } from '../TicketKind';
import { useTicketActs } from '../useTicketActs';
import { promiseTime } from './promiseTime';

interface Props {
  kind: TicketKind;
  /** As it is now: what the employee hasn't touched follows it. */
  ticket: RequestTicketDetail;
  onClose: () => void;
  onSent?: () => void;
}

const [NEW, RECEIVED] = [0, 1];

/** Changes whom a waiting request goes to and how urgent it is, or when a received one will be done. */
export function EditDialog({ kind, ticket, ...closing }: Props) {
  const { db_status, promise_time: planned } = ticket;
  const held = { note: ticket.note ?? null, priority: ticket.priority ?? null };
  const { form, edit: put, movedOn } = useEdits(held);
  const [category, setCategory] = useState<Category | null>(null);
  const [newTime, setNewTime] = useState<dayjs.Dayjs>();
  const [openedAt] = useState(() => dayjs());
  const { edit } = useTicketActs(kind, ticket);
  const urgency = usePriorities(kind);
  const dispatch = useAppDispatch();
  const isReceived = db_status === RECEIVED;

  function send() {
    const isPlanned = planned && db_status !== NEW;
    // What was chosen while the request still waited is no longer asked for once it was received.
    return edit({
      category: isReceived ? null : (category?.db_id ?? null),
      priority: isReceived ? held.priority : form.priority,
      promise_time:
        isPlanned && !newTime ? dateText(planned, 'YYYY-MM-DD HH:mm:ss') : promiseTime(newTime ?? openedAt),
      note: form.note,
    });
  }

  return (
    <FormDialog
      {...closing}
      title={isReceived ? kind.edit.plannedTitle : kind.edit.title}
      disabled={!isReceived && !category && form.note === ''}
      notice="Cập nhật yêu cầu thành công"
      send={send}
    >
      {isReceived ? (
        <DateTimeField
          title="Thời gian dự kiến thực hiện"
          value={newTime ?? dayjs(planned ?? openedAt)}
          onChange={setNewTime}
        />
      ) : (
        <>
          <InputDropDown
            title={kind.form.categoryTitle}
            placeholder={kind.category.hint}
            value={category?.name}
            onPress={() => dispatch(kind.opens.categories({ onSelected: setCategory }))}
          />
          <PriorityChoice
            source={urgency}
            value={form.priority}
            onChange={(priority) => put({ priority })}
            error={movedOn('priority', () => ticket.priority_label ?? '')}
          />
        </>
      )}
      <NoteField
        lines={3}
        placeholder="Nhập ghi chú..."
        value={form.note ?? ''}
        onChangeText={(note) => put({ note })}
        error={movedOn('note')}
      />
    </FormDialog>
  );
}
