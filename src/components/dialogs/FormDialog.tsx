import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit, type Submission } from '@/navigation/useSubmit';

import { Button } from '../buttons/Button';
import { EditedFields } from '../inputs/useEditedField';
import { DialogCard } from './DialogCard';
import { DialogContainer } from './DialogContainer';

interface Props<Answer> extends Submission<Answer> {
  title: string;
  /** Called when it is closed, and after a success before `onSent`. */
  onClose: () => void;
  sendText?: string;
  /** Of a button beside it, which only closes the dialog. */
  backText?: string;
  /** Nobody gets past it without an answer, unless that can't be sent. */
  isDue?: boolean;
  /** Nothing has been changed yet that could be sent. */
  disabled?: boolean;
  /** What is in the fields when it closes is there again when it opens. */
  keepsDraft?: boolean;
  /** The fields. */
  children: ReactNode;
}

/**
 * Takes a few fields and sends them. It closes on success only: after a failure everything is still in it. It asks
 * before it closes with something that was typed, chosen or photographed in the kit's fields. Draw it only while it is
 * open, so that it starts afresh.
 */
export function FormDialog<Answer>({
  title,
  onClose,
  sendText = 'Xác nhận',
  backText,
  isDue = false,
  disabled,
  keepsDraft = false,
  children,
  onSent,
  onFailed,
  ...submission
}: Props<Answer>) {
  const [hasFailed, setHasFailed] = useState(false);
  const [editedFields] = useState(() => new Set<string>());
  const submit = useSubmit();
  const { ask } = useOverlay();
  const press = () =>
    submit({
      ...submission,
      onSent: (answer) => {
        onClose();
        onSent?.(answer);
      },
      onFailed: (error) => {
        setHasFailed(true);
        onFailed?.(error);
      },
    });
  const close = () =>
    keepsDraft || editedFields.size === 0
      ? onClose()
      : ask({
          title: 'Xác nhận',
          message: 'Nội dung chưa gửi sẽ mất. Bạn có chắc chắn muốn đóng?',
          no: 'Hủy',
          onYes: onClose,
        });
  const leave = isDue && !hasFailed ? undefined : close;
  return (
    <DialogContainer onBack={leave}>
      <DialogCard
        isBranded
        title={title}
        onClose={leave}
        footer={
          <>
            {backText && leave ? (
              <Button outlined text={backText} style={styles.half} onPress={leave} />
            ) : null}
            <Button
              text={sendText}
              disabled={disabled}
              style={backText ? styles.half : styles.button}
              onPress={() => void press()}
            />
          </>
        }
      >
        <EditedFields value={editedFields}>{children}</EditedFields>
      </DialogCard>
    </DialogContainer>
  );
}

const styles = StyleSheet.create({ button: { minWidth: 200 }, half: { flex: 1 } });
