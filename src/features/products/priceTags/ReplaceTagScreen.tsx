import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { RadioField } from '@/components/inputs/RadioField';
import { useOpenedStore } from '@/components/stores/useOpenedStore';
import { useOwnStore } from '@/components/stores/useOwnStore';
import { Colors } from '@/config/theme/Colors';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { systemAlert } from '@/platform/systemAlert';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { ProductPlaceCard } from '../shared/ProductPlaceCard';
import type { StoreProduct } from '../shared/StoreProduct';
import { findReplacement, replaceTag, type Replacement } from './priceTagCalls';

export interface ReplaceTagParams {
  /** The product whose tag is to go. */
  appProductStock: StoreProduct;
}

/** Has the price tag of a product replaced by that of another one. */
export function ReplaceTagScreen() {
  const { appProductStock: product } = useRoute<'PRODUCT_REPLACEMENT_SCREEN'>().params;
  const storeOfShelf = useOpenedStore();
  const ownStore = useOwnStore();
  const [replacement, setReplacement] = useState<Replacement | null>(null);
  const [unitIndex, setUnitIndex] = useState(0);
  const [isChecked, setIsChecked] = useState(false);
  const { busy, tellFailure } = useOverlay();
  const submit = useSubmit();
  const dispatch = useAppDispatch();
  useConfirmLeave(replacement !== null);

  const units = replacement?.units ?? [];
  // The unit stays chosen with the next product, if that has as many.
  const unit = units[unitIndex] ?? units[0];

  async function takeCode(code: string) {
    try {
      const found = await busy(findReplacement(code));
      if (found) setReplacement(found);
      else await systemAlert('Thông báo', 'Sản phẩm không tồn tại');
    } catch (error) {
      tellFailure(error);
    }
  }

  const search = () =>
    dispatch(
      actions.navChangeScreen({
        screenName: 'SEARCH_PRODUCT_REPLACEMENT_SCREEN',
        onSelectProduct: setReplacement,
      }),
    );
  const scan = () =>
    dispatch(
      actions.navChangeScreen({ screenName: 'PRODUCT_REPLACEMENT_SCAN_SCREEN', onSelectProduct: takeCode }),
    );

  const confirm = () =>
    submit({
      send() {
        setIsChecked(true);
        const store = replacement && (storeOfShelf ?? ownStore());
        return store ? replaceTag({ store, product, replacement, unit: unit?.unit }) : undefined;
      },
      notice: 'Bạn đã thay đổi sản phẩm thành công',
      // What was known of the product is no longer true: on to the next one.
      onSent: () => dispatch(actions.navWithoutGoBack()),
    });

  return (
    <BarFrame title={product.name ?? ''}>
      <ScrollBody>
        <ProductPlaceCard product={product} store={storeOfShelf} />
        <View style={styles.choice}>
          <View style={styles.product}>
            <InputDropDown
              title="Sản phẩm thay thế"
              placeholder="Hãy chọn sản phẩm thay thế"
              materialIcon="magnify"
              value={replacement && `${replacement.erp_sku}-${replacement.name}`}
              error={isChecked && !replacement ? 'Bạn phải chọn sản phẩm thay thế' : undefined}
              onPress={search}
            />
          </View>
          <IconButton
            materialIcon="qrcode-scan"
            size={28}
            color={Colors.blue}
            style={styles.scan}
            onPress={scan}
          />
        </View>
        {units.length > 0 ? (
          <RadioField
            title="Chọn đơn vị"
            choices={units.map((choice, value) => ({ value, label: choice.unit }))}
            value={unit ? units.indexOf(unit) : null}
            onChange={setUnitIndex}
          />
        ) : null}
        <Button text="Cập nhật in tem thay thế" onPress={() => void confirm()} />
      </ScrollBody>
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'flex-start', gap: 4, marginTop: 8 },
  product: { flex: 1 },
  // Level with the field, whose error stands below it.
  scan: { height: 76 },
});
