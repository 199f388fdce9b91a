import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { DialogContainer } from '@/components/dialogs/DialogContainer';

interface Props {
  title: string;
  button: { text: string; disabled?: boolean; onPress: () => void };
  /** Of "Hủy", which the phone's back button presses too. Without it there is only the one button. */
  onCancel?: () => void;
  children: ReactNode;
}

/** One step on the way to a gift. */
export const GiftDialog = ({ title, button, onCancel, children }: Props) => (
  <DialogContainer onBack={onCancel ?? button.onPress}>
    <DialogCard
      title={title}
      footer={
        <>
          {onCancel ? <Button outlined text="Hủy" style={styles.button} onPress={onCancel} /> : null}
          <Button {...button} style={styles.button} />
        </>
      }
    >
      {children}
    </DialogCard>
  </DialogContainer>
);

const styles = StyleSheet.create({ button: { flex: 1 } });
