import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '../buttons/Button';
import { DialogCard } from '../dialogs/DialogCard';
import { DialogContainer } from '../dialogs/DialogContainer';

interface Props {
  title?: string;
  onClose: () => void;
  onClear: () => void;
  onApply: () => void;
  clearText?: string;
  applyText?: string;
  /** `FilterSection`s or fields. */
  children: ReactNode;
}

/** The frame of a filter that lies over its list. Draw it only while it is open, so that it starts afresh. */
export const FilterDialog = ({
  title = 'Lọc dữ liệu',
  onClose,
  onClear,
  onApply,
  clearText = 'Xoá lọc',
  applyText = 'Lọc dữ liệu',
  children,
}: Props) => (
  <DialogContainer onBack={onClose}>
    <DialogCard
      isBranded
      title={title}
      onClose={onClose}
      footer={
        <>
          <Button text={clearText} outlined style={styles.button} onPress={onClear} />
          <Button text={applyText} style={styles.button} onPress={onApply} />
        </>
      }
    >
      {children}
    </DialogCard>
  </DialogContainer>
);

const styles = StyleSheet.create({ button: { flex: 1 } });
