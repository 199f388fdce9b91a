/*
 * Wraps a form dialog around a question and a note field, and hands the typed reason to the
 * caller's send.
 */
import { useState } from 'react';

import { FormDialog } from '@/components/dialogs/FormDialog';
import { NoteField } from '@/components/inputs/NoteField';
import { Text } from '@/components/Text';
import { FontSizes } from '@/config/theme/Fonts';
import type { Submission } from '@/navigation/useSubmit';

/**
 * The send of Submission is left out and declared anew because this one takes the reason; the
 * other submission props go through to FormDialog unchanged.
 */
interface Props<Answer> extends Omit<Submission<Answer>, 'send'> {
  title: string;
  question: string;
  send: (reason: string) => Promise<Answer>;
  onClose: () => void;
}

/** Asks why, before something is taken back or refused. */
export function TicketReasonDialog<Answer>({ question, send, ...dialog }: Props<Answer>) {
  const [reason, setReason] = useState('');
  // FormDialog calls send without arguments, so the closure adds the reason typed so far. While it
  // is the empty string, the form stays disabled.
  return (
    <FormDialog {...dialog} disabled={!reason} send={() => send(reason)}>
      <Text size={FontSizes.medium} style={{ textAlign: 'center', marginBottom: 10 }}>
        {question}
      </Text>
      <NoteField placeholder="Nhập nội dung" lines={4} value={reason} onChangeText={setReason} />
    </FormDialog>
  );
}
