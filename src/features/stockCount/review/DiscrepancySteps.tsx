import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Colors } from '@/config/theme/Colors';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';

import { mayTake, takeStep, type SeenDiscrepancy, type Step } from './discrepancies';

interface Props {
  line: SeenDiscrepancy;
  /** What the button says that confirms the difference. */
  confirmText?: string;
}

/** What the employee may do about a product whose count differs from the ERP. */
export function DiscrepancySteps({ line, confirmText = 'Xác nhận' }: Props) {
  const { ask } = useOverlay();
  const submit = useSubmit();

  const button = (step: Step, text: string, color: string, question: string, done: string) =>
    mayTake(step, line) ? (
      <Button
        text={text}
        color={color}
        onPress={() =>
          ask({
            message: `${question} ${line.product?.name ?? ''} bị sai sót`,
            no: 'Hủy',
            onYes: () => void submit({ send: () => takeStep(step, line), notice: done }),
          })
        }
      />
    ) : null;

  const buttons = [
    button(
      'reportStoreCheckInventoryItem',
      confirmText,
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
