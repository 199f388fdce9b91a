import dayjs from 'dayjs';
import { useState } from 'react';

import { DateTimeField } from '@/components/dates/DateTimeField';
import { FormDialog } from '@/components/dialogs/FormDialog';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { NoteField } from '@/components/inputs/NoteField';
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
  ticket: RequestTicketDetail;
  onClose: () => void;
  onSent: () => void;
}

const RECEIVED = 1;

/** Changes whom a waiting request goes to and how urgent it is, or when a received one will be done. */
export function EditDialog({ kind, ticket, ...closing }: Props) {
  // What was read when the dialog opened: the screen below may have loaded a newer state since.
  const [seen] = useState(ticket);
  const [category, setCategory] = useState<Category | null>(null);
  const [priority, setPriority] = useState(seen.priority ?? null);
  const [newTime, setNewTime] = useState<dayjs.Dayjs>();
  const [openedAt] = useState(() => dayjs());
  const [note, setNote] = useState(seen.note ?? null);
  const { edit } = useTicketActs(kind, seen);
  const urgency = usePriorities(kind);
  const dispatch = useAppDispatch();

  const isReceived = seen.db_status === RECEIVED;
  const planned = seen.promise_time;

  return (
    <FormDialog
      {...closing}
      title={isReceived ? kind.edit.plannedTitle : kind.edit.title}
      disabled={!isReceived && !category && note === ''}
      notice="Cập nhật yêu cầu thành công"
      send={() =>
        edit({
          category: category?.db_id ?? null,
          promise_time: isReceived && planned && !newTime ? planned : promiseTime(newTime ?? openedAt),
          note,
          priority,
        })
      }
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
          <PriorityChoice source={urgency} value={priority} onChange={setPriority} />
        </>
      )}
      <NoteField lines={3} placeholder="Nhập ghi chú..." value={note ?? ''} onChangeText={setNote} />
    </FormDialog>
  );
}
