import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { showFaults } from '@/navigation/showFaults';
import { useConfirmLeave, useLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { errorsOf, newLine, withProduct, type PrescriptionLine } from './PrescriptionLine';
import { PrescriptionLineCard, type EditedLine } from './PrescriptionLineCard';

export interface PrescriptionProductListParams {
  products: readonly PrescriptionLine[];
  /** Gets the lines once they are confirmed. The screen has gone back by then. */
  onSelectedProducts: (lines: readonly PrescriptionLine[]) => void;
}

let lastKey = 0;
const edited = (line: PrescriptionLine): EditedLine => ({ key: ++lastKey, line, isChecked: false });

/** The products of a prescription that is being written. Only "Xác nhận" takes the changes over. */
export function PrescriptionProductListScreen() {
  const { params, goBack } = useRoute<'PRODUCT_IN_PRESCRIPTION_SCREEN'>();
  const [lines, setLines] = useState(() => params.products.map(edited));
  const dispatch = useAppDispatch();
  const { tell } = useOverlay();
  const filled = lines.flatMap(({ line }) => (line === newLine ? [] : line));
  useConfirmLeave(JSON.stringify(filled) !== JSON.stringify(params.products));
  const leave = useLeave();

  const changeLine = (key: number, change: (line: PrescriptionLine) => PrescriptionLine) =>
    setLines((held) => held.map((one) => (one.key === key ? { ...one, line: change(one.line) } : one)));

  const search = (key: number) =>
    dispatch(
      actions.navChangeScreen({
        screenName: 'SEARCH_PRODUCT_IN_PRESCRIPTION_SCREEN',
        selectedProduct: (product) => changeLine(key, (line) => withProduct(line, product)),
      }),
    );

  const remove = (key: number) => setLines((held) => held.filter((one) => one.key !== key));

  function confirm() {
    setLines(lines.map((one) => ({ ...one, isChecked: true })));
    if (lines.some(({ line }) => Object.values(errorsOf(line)).some(Boolean))) {
      tell({ message: 'Bạn phải nhập đầy đủ thông tin' });
      showFaults();
      return;
    }
    goBack();
    params.onSelectedProducts(lines.map(({ line }) => line));
  }

  return (
    <BarFrame title="Sản phẩm trên toa thuốc">
      <ScrollBody>
        {lines.map((line, index) => (
          <PrescriptionLineCard
            key={line.key}
            position={index + 1}
            edited={line}
            onChange={changeLine}
            onSearch={search}
            onRemove={remove}
          />
        ))}
        <IconButton
          materialIcon="plus"
          label="Thêm sản phẩm"
          size={30}
          color={Colors.white}
          style={styles.add}
          onPress={() => setLines((held) => [...held, edited(newLine)])}
        />
      </ScrollBody>
      <View style={styles.buttons}>
        <Button text="Hủy" color={Colors.red2} style={styles.button} onPress={leave} />
        <Button text="Xác nhận" style={styles.button} onPress={confirm} />
      </View>
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  add: {
    alignSelf: 'center',
    width: 56,
    height: 56,
    marginVertical: 12,
    borderRadius: 28,
    backgroundColor: Colors.primaryKeyColor,
  },
  buttons: { flexDirection: 'row', gap: 10, paddingHorizontal: pageInset, backgroundColor: Colors.white },
  button: { flex: 1 },
});
