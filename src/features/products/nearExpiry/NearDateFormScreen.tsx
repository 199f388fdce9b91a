import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { DateField } from '@/components/dates/DateField';
import { ResultNoticeDialog } from '@/components/dialogs/ResultNoticeDialog';
import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { FieldCard } from '@/components/inputs/FieldCard';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { InputTitle } from '@/components/inputs/InputTitle';
import { typedInto } from '@/components/inputs/readEdit';
import { useWithoutCodes } from '@/components/inputs/useWithoutCodes';
import { useOpenedStore } from '@/components/stores/useOpenedStore';
import { useOwnStore } from '@/components/stores/useOwnStore';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';

import { expiryText, type NearDateItem } from './nearDateItems';
import { NearDateProduct } from './NearDateProduct';
import { quantityError, QuantityField } from './QuantityField';
import { useNearDateRecord } from './useNearDateRecord';

export interface NearDateFormParams {
  /** An entry for each unit of the product, with what was last written down of it. */
  storeNearDateItem: readonly NearDateItem[];
}

/** Writes down how much of a product expires soon, and when. */
export function NearDateFormScreen() {
  const { params, goBack } = useRoute<'NearDateItemFormScreen'>();
  const [first] = params.storeNearDateItem;
  const storeOfShelf = useOpenedStore();
  const ownStore = useOwnStore();
  const [variant, setVariant] = useState(first?.productVariant);
  const [quantity, setQuantity] = useState(String(first?.quantity ?? ''));
  const [batch, setBatch] = useState(first?.batch_number ?? '');
  const [expiry, setExpiry] = useState(first?.expired_date ? dayjs(first.expired_date) : null);
  const [isChecked, setIsChecked] = useState(false);
  const [isWritten, setIsWritten] = useState(false);
  const submit = useSubmit();
  const typed = [variant?.db_id, quantity, batch, expiry?.valueOf()].join();
  /** What the form began with, or what was last written. */
  const [known, setKnown] = useState(typed);
  useConfirmLeave(typed !== known);
  // What a handset reads here is the next product.
  const withoutCodes = useWithoutCodes(batch);
  const write = useNearDateRecord(first?.productVariant?.sku, storeOfShelf);

  function send() {
    setIsChecked(true);
    const store = storeOfShelf ?? ownStore();
    if (!store || !expiry || !variant || quantityError(quantity)) return undefined;
    return write({
      store_id: store.db_id,
      product_variant_id: variant.db_id,
      quantity: Number(quantity),
      expired_date: expiryText(expiry),
      batch_number: batch.trim() || null,
    });
  }

  const units = params.storeNearDateItem.flatMap(({ productVariant }) => productVariant ?? []);
  return (
    <BarFrame title="Thông tin sản phẩm">
      <ScrollBody>
        <NearDateProduct variant={first?.productVariant} />
        <DateField
          isForce
          title="Ngày hết date"
          placeholder="Chọn ngày hết hạn"
          format="DD-MM-YYYY"
          value={expiry}
          onChange={setExpiry}
          error={isChecked && !expiry ? 'Bạn chưa chọn ngày hết hạn' : undefined}
        />
        <QuantityField
          value={quantity}
          onChange={setQuantity}
          error={isChecked ? quantityError(quantity) : undefined}
        />
        <FieldCard
          error={isChecked && !variant ? 'Bạn chưa chọn đơn vị' : undefined}
          containerStyle={styles.units}
        >
          <FieldTitle isForce title="Đơn vị" />
          <ChoiceChips
            allText={null}
            options={units}
            labelOf={({ unit }) => unit ?? ''}
            value={variant}
            onChange={setVariant}
          />
        </FieldCard>
        <InputTitle
          title="Số lô"
          value={batch}
          onChangeText={(text) => setBatch(withoutCodes(text, typedInto(batch, text)))}
          inputProps={{ placeholder: 'Số lô', autoCapitalize: 'characters', autoCorrect: false }}
        />
      </ScrollBody>
      <Button
        text="Hoàn tất"
        color={Colors.green_25_172_0}
        style={styles.button}
        onPress={() =>
          void submit({
            send,
            onSent() {
              setKnown(typed);
              setIsWritten(true);
            },
          })
        }
      />
      {isWritten ? (
        <ResultNoticeDialog
          message="Xác nhận thành công"
          onPressClose={() => setIsWritten(false)}
          footer={<Button text="Tiếp tục scan" onPress={goBack} />}
        />
      ) : null}
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  // The chips keep their own distance.
  units: { paddingBottom: 0 },
  button: { marginHorizontal: pageInset },
});
