import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Colors } from '@/config/theme/Colors';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';

import { mayTake, takeStep, type Discrepancy, type Step } from './discrepancies';

interface Props {
  line: Pick<Discrepancy, 'db_id' | 'product' | 'apiPermissions'>;
  /** Gets the line as the service has it after a step; after the last one there is nothing left to do about it. */
  onChanged: (line: Discrepancy, isSettled: boolean) => void;
}

/** What the employee may do about a product whose count differs from the ERP. */
export function DiscrepancySteps({ line, onChanged }: Props) {
  const { ask, notice, tell } = useOverlay();
  const submit = useSubmit();

  const take = (step: Step, done: string) =>
    void submit({
      send: () => takeStep(step, line.db_id),
      onSent({ line: changed, wasTaken }) {
        onChanged(changed, step === 'completeStoreCheckInventoryItem');
        if (wasTaken) tell({ message: 'Sản phẩm này đã được đồng nghiệp xử lý trước đó.' });
        else notice(done);
      },
    });

  const button = (step: Step, text: string, color: string, question: string, done: string) =>
    mayTake(step, line) ? (
      <Button
        text={text}
        color={color}
        onPress={() =>
          ask({
            message: `${question} ${line.product?.name ?? ''} bị sai sót`,
            no: 'Hủy',
            onYes: () => take(step, done),
          })
        }
      />
    ) : null;

  const buttons = [
    button(
      'reportStoreCheckInventoryItem',
      'Xác nhận',
      Colors.red,
      'Bạn có chắc chắn muốn xác nhận sản phẩm',
      'Đã xác nhận sai lệch',
    ),
    button(
      'completeStoreCheckInventoryItem',
      'Đã xử lý',
      Colors.primaryKeyColor,
      'Bạn có chắc chắn đã xử lý sản phẩm',
      'Đã ghi nhận xử lý xong',
    ),
  ];
  return buttons.some(Boolean) ? (
    <View style={styles.buttons}>
      {buttons[0]}
      {buttons[1]}
    </View>
  ) : null;
}

const styles = StyleSheet.create({ buttons: { paddingHorizontal: 12, paddingBottom: 6 } });
