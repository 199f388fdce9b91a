import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit, type Submission } from '@/navigation/useSubmit';

import { Button } from '../buttons/Button';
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
  /** Closing it would lose something that was typed or chosen: it asks first. */
  isEdited?: boolean;
  /** The fields. */
  children: ReactNode;
}

/**
 * Takes a few fields and sends them. It closes on success only: after a failure everything is still in it. Draw it
 * only while it is open, so that it starts afresh.
 */
export function FormDialog<Answer>({
  title,
  onClose,
  sendText = 'Xác nhận',
  backText,
  isDue = false,
  disabled,
  isEdited = false,
  children,
  onSent,
  onFailed,
  ...submission
}: Props<Answer>) {
  const [hasFailed, setHasFailed] = useState(false);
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
  const askToClose = () =>
    ask({
      title: 'Xác nhận',
      message: 'Nội dung chưa gửi sẽ mất. Bạn có chắc chắn muốn đóng?',
      no: 'Hủy',
      onYes: onClose,
    });
  const leave = isDue && !hasFailed ? undefined : isEdited ? askToClose : onClose;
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
        {children}
      </DialogCard>
    </DialogContainer>
  );
}

const styles = StyleSheet.create({ button: { minWidth: 200 }, half: { flex: 1 } });
