import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import type { CashCollection } from '@/store/cash/CashCollection';

import { managesStoreOf, type CashUser } from '../cashTexts';

export interface ConfirmProps {
  order: CashCollection;
  user: CashUser;
  onPressCancel: () => void;
}

/** Under a comparison: the order stands, or who manages the store takes it back. */
export const ConfirmButtons = ({
  order,
  user,
  onPressCancel,
  onPressGo,
}: ConfirmProps & { onPressGo: () => void }) => (
  <>
    {managesStoreOf(user, order) ? (
      <Button outlined text="Hủy đơn" onPress={onPressCancel} style={styles.button} />
    ) : null}
    <Button text="Tiếp tục" onPress={onPressGo} style={styles.button} />
  </>
);

const styles = StyleSheet.create({ button: { flex: 1 } });
