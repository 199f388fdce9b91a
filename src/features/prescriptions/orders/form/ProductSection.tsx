/*
 * Shows each product line as a card, in the shape in which it would be sent, and leads to the
 * screen where the lines are edited. It keeps no copy: the lines come from the form and go back to
 * it through onChange.
 */
import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { CollapsibleSection } from '@/components/details/CollapsibleSection';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { sentProduct, type PrescriptionLine } from '../products/PrescriptionLine';
import { PrescriptionProductCard } from '../PrescriptionProductCard';

interface Props {
  lines: readonly PrescriptionLine[];
  /**
   * Gets the complete new list, which takes the place of the old one.
   */
  onChange: (lines: readonly PrescriptionLine[]) => void;
}

/** The prescribed products, to read; they are written on a screen of their own. */
export function ProductSection({ lines, onChange }: Props) {
  const dispatch = useAppDispatch();
  // The callback travels with the action and may be called long after this render. That does no
  // harm, because the form merges the lines into its current state.
  const edit = () =>
    dispatch(
      actions.navChangeScreen({
        screenName: 'PRODUCT_IN_PRESCRIPTION_SCREEN',
        products: lines,
        onSelectedProducts: onChange,
      }),
    );
  return (
    <View>
      <CollapsibleSection title="Thông tin sản phẩm">
        {lines.map((line, index) => (
          <PrescriptionProductCard key={index} position={index + 1} product={sentProduct(line)} />
        ))}
      </CollapsibleSection>
      <Button text="Chỉnh sửa" materialIcon="pencil" outlined onPress={edit} />
    </View>
  );
}
