import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/Card';
import { DetailText } from '@/components/details/DetailText';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { CodeInput } from '@/components/inputs/CodeInput';
import { InputTitle } from '@/components/inputs/InputTitle';
import { RadioRow } from '@/components/inputs/RadioRow';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { findProduct, type FoundProduct } from '@/features/products/shared/findProduct';
import { useProductLookup } from '@/features/products/shared/useProductLookup';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { MissingProduct } from './MissingProduct';
import { ShelfPlaces } from './ShelfPlaces';

export interface MissingProductParams {
  /** Gets the line for the report. The screen has gone back by then. */
  onAddProduct: (line: MissingProduct) => void;
}

/** Finds a product that the store lacks, by its code. */
export function MissingProductScreen() {
  const { params, goBack } = useRoute<'ReportOOSProductScreen'>();
  const [sku, setSku] = useState('');
  const [product, setProduct] = useState<FoundProduct | null>(null);
  const [unitIndex, setUnitIndex] = useState(0);
  const [description, setDescription] = useState('');
  const dispatch = useAppDispatch();
  const { tell } = useOverlay();
  useConfirmLeave(description !== '');

  const units = product?.productVariants ?? [];
  const unit = units[unitIndex];
  const limit = (amount?: number | null) => (amount == null ? '_' : `${amount} ${unit?.unit ?? ''}`);

  const lookUp = useProductLookup({
    find: findProduct,
    onFound(found) {
      setProduct(found);
      setUnitIndex(0);
    },
  });

  /** What was found by another code must not go into the report for this one. */
  function search(code: string) {
    if (code) setProduct(null);
    return lookUp(code);
  }

  function type(text: string) {
    setSku(text);
    setProduct(null);
    // What is still on its way belongs to the last code.
    void lookUp('');
  }

  const scan = () =>
    dispatch(actions.navChangeScreen({ screenName: 'PRODUCT_SCAN_REPORT_OOS', onScanProduct: search }));

  function add() {
    if (!product) tell({ message: 'Bạn phải có sản phẩm', button: 'OK' });
    else if (!unit) tell({ message: 'Chưa thêm được: sản phẩm này không có đơn vị bán', button: 'OK' });
    else if (!description) tell({ message: 'Bạn phải nhập mô tả', button: 'OK' });
    else {
      goBack();
      params.onAddProduct({ product, unit, description });
    }
  }

  return (
    <BarFrame title="Sản phẩm">
      <ScrollBody>
        <CodeInput
          title="SKU:"
          value={sku}
          onChangeText={type}
          onCode={(code) => void search(code)}
          inputProps={{ placeholder: 'nhập sku', returnKeyType: 'search' }}
          after={
            <>
              <IconButton materialIcon="magnify" size={26} color={Colors.blue} onPress={() => search(sku)} />
              <IconButton materialIcon="qrcode-scan" size={24} color={Colors.blue} onPress={scan} />
            </>
          }
        />
        {product ? (
          <Card style={styles.product}>
            <View style={styles.units}>
              {units.map((choice, index) => (
                <RadioRow key={choice.db_id} value={index === unitIndex} onPress={() => setUnitIndex(index)}>
                  <Text face="medium">{choice.unit}</Text>
                </RadioRow>
              ))}
            </View>
            <DetailText label="Sản phẩm:" value={product.name} />
            <DetailText label="Min:" value={limit(unit?.min)} />
            <DetailText label="Max:" value={limit(unit?.max)} />
            <DetailText label="Số lượng vị trí:" value={product.productDisplays?.length ?? 0} />
            <ShelfPlaces places={product.productDisplays} />
          </Card>
        ) : null}
        <InputTitle
          title="Mô tả:"
          value={description}
          onChangeText={setDescription}
          inputProps={{ placeholder: 'Mô tả' }}
        />
        <Button text="Thêm sản phẩm" onPress={add} />
      </ScrollBody>
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  product: { marginBottom: 15 },
  units: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
});
