import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '../buttons/Button';
import { DialogCard } from '../dialogs/DialogCard';
import { DialogContainer } from '../dialogs/DialogContainer';
import { useTellFilter } from './filterNews';

interface Props {
  title?: string;
  onClose: () => void;
  /** Puts the choices back. The dialog has closed by then. */
  onClear: () => void;
  /** Hands the filter over. The dialog has closed by then. */
  onApply: () => void;
  clearText?: string;
  applyText?: string;
  /** `FilterSection`s or fields. */
  children: ReactNode;
}

/** The frame of a filter that lies over its list. Draw it only while it is open, so that it starts afresh. */
export function FilterDialog({
  title = 'Lọc dữ liệu',
  onClose,
  onClear,
  onApply,
  clearText = 'Xoá lọc',
  applyText = 'Lọc dữ liệu',
  children,
}: Props) {
  const tellFilter = useTellFilter();
  const closeAnd = (next: () => void) => () => {
    onClose();
    next();
    tellFilter();
  };
  return (
    <DialogContainer onBack={onClose}>
      <DialogCard
        isBranded
        title={title}
        onClose={onClose}
        footer={
          <>
            <Button text={clearText} outlined style={styles.button} onPress={closeAnd(onClear)} />
            <Button text={applyText} style={styles.button} onPress={closeAnd(onApply)} />
          </>
        }
      >
        {children}
      </DialogCard>
    </DialogContainer>
  );
}

const styles = StyleSheet.create({ button: { flex: 1 } });
