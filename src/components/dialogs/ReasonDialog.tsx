import { useState, type ComponentProps } from 'react';

import type { Submission } from '@/navigation/useSubmit';

import { NoteField } from '../inputs/NoteField';
import { Text } from '../Text';
import { FormDialog } from './FormDialog';

interface Props<Answer> extends Pick<ComponentProps<typeof FormDialog>, 'backText'> {
  /** What is sent with the reason, as it was typed. */
  submission: (reason: string) => Submission<Answer>;
  title?: string;
  sendText?: string;
  placeholder?: string;
  /** What the reason is for, where the screen shows several such things. */
  about?: string;
  /** Said when there is no reason yet. */
  missing?: string;
  /** What was typed before the dialog was last closed. */
  draft?: string;
  /** Gets what has been typed. */
  onClose: (draft: string) => void;
}

/** Asks for a reason in the employee's own words, and sends it. */
export function ReasonDialog<Answer>({
  submission,
  title = 'Lý do',
  sendText = 'Xác Nhận',
  placeholder = 'Nhập lý do',
  about,
  missing = 'Bạn phải nhập lý do',
  draft,
  backText,
  onClose,
}: Props<Answer>) {
  const [reason, setReason] = useState(draft ?? '');
  const [isMissing, setIsMissing] = useState(false);
  const { send, ...rest } = submission(reason);

  function sendReason() {
    const isEmpty = !reason.trim();
    setIsMissing(isEmpty);
    return isEmpty ? undefined : send();
  }

  return (
    <FormDialog
      {...rest}
      backText={backText}
      keepsDraft={draft !== undefined}
      title={title}
      sendText={sendText}
      send={sendReason}
      onClose={() => onClose(reason)}
    >
      {about ? <Text face="medium">{about}</Text> : null}
      <NoteField
        value={reason}
        onChangeText={setReason}
        placeholder={placeholder}
        lines={4}
        error={isMissing ? missing : undefined}
        inputProps={{ autoFocus: true }}
      />
    </FormDialog>
  );
}
