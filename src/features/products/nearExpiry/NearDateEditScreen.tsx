import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { DateField } from '@/components/dates/DateField';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { ResultNoticeDialog } from '@/components/dialogs/ResultNoticeDialog';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { useOpenedStore } from '@/components/stores/useOpenedStore';
import { useOwnStore } from '@/components/stores/useOwnStore';
import { dateText } from '@/components/utils/dateText';
import { useEdits } from '@/components/utils/useEdits';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { useLatest } from '@/data/once/useLatest';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { useToday } from '@/platform/useToday';

import { changeQuantity } from './changeQuantity';
import { expiryText, type NearDateItem } from './nearDateItems';
import { nearDateNews } from './nearDateNews';
import { NearDateProduct } from './NearDateProduct';
import { quantityError, QuantityField } from './QuantityField';

export interface NearDateEditParams {
  item: NearDateItem;
}

/** What was written down; until the month ends, its quantity can be corrected. */
export function NearDateEditScreen() {
  const { params } = useRoute<'NearDateItemEditScreen'>();
  const item = useLatest(nearDateNews, params.item, 'db_id');
  const { form, edit, isEdited, movedOn, reset } = useEdits({ quantity: String(item.quantity ?? '') });
  const { quantity } = form;
  /** Chosen for a record that has none: the service takes no correction without it. */
  const [expiry, setExpiry] = useState<Dayjs | null>(null);
  const [isChecked, setIsChecked] = useState(false);
  const [isSaved, setIsSaved] = useState(false);
  const storeOfItem = useOpenedStore();
  const ownStore = useOwnStore();
  const isOfThisMonth = dayjs(item.check_time).isSame(useToday(), 'month');
  const submit = useSubmit();
  useConfirmLeave(isEdited || expiry !== null);

  function send() {
    setIsChecked(true);
    const expired_date = item.expired_date || (expiry && expiryText(expiry));
    if (quantityError(quantity) || !expired_date) return undefined;
    const store = storeOfItem ?? ownStore();
    return store
      ? changeQuantity(store.db_id, item, { quantity: Number(quantity), expired_date })
      : undefined;
  }

  const update = () =>
    submit({
      send,
      onSent() {
        reset();
        setExpiry(null);
        setIsSaved(true);
      },
    });

  const { productVariant, expired_date, batch_number } = item;
  const lacksExpiry = isOfThisMonth && !expired_date;
  return (
    <BarFrame title="Thông tin barcode">
      <ScrollBody>
        <NearDateProduct variant={productVariant} />
        <Card style={styles.card}>
          {lacksExpiry ? null : (
            <TextValueSpaceBetween text="Ngày hết date" value={dateText(expired_date, 'DD-MM-YYYY')} />
          )}
          <TextValueSpaceBetween text="Số lô" value={batch_number} />
          {isOfThisMonth ? null : <TextValueSpaceBetween text="Số lượng" value={item.quantity} />}
          <TextValueSpaceBetween text="Đơn vị" value={productVariant?.unit} containerStyle={styles.last} />
        </Card>
        {lacksExpiry ? (
          <DateField
            isForce
            title="Ngày hết date"
            placeholder="Chọn ngày hết hạn"
            format="DD-MM-YYYY"
            value={expiry}
            onChange={setExpiry}
            error={isChecked && !expiry ? 'Bạn chưa chọn ngày hết hạn' : undefined}
          />
        ) : null}
        {isOfThisMonth ? (
          <QuantityField
            value={quantity}
            onChange={(typed) => edit({ quantity: typed })}
            error={(isChecked ? quantityError(quantity) : undefined) ?? movedOn('quantity')}
          />
        ) : null}
      </ScrollBody>
      {isOfThisMonth ? (
        <Button
          text="Cập nhật"
          color={Colors.green_25_172_0}
          style={styles.button}
          onPress={() => void update()}
        />
      ) : null}
      {isSaved ? (
        <ResultNoticeDialog message="Cập nhật thành công" onPressClose={() => setIsSaved(false)} />
      ) : null}
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 0, marginBottom: 12, paddingVertical: 0, gap: 0 },
  last: { borderBottomWidth: 0 },
  button: { marginHorizontal: pageInset },
});
