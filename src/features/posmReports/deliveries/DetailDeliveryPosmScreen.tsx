/*
 * Records a receipt of one material: the employee types a quantity, adds a photo and confirms,
 * with the earlier receipts listed below. The record is loaded by the id from the params. `send`
 * checks the input and passes the receipt to receiveDelivery together with the record as shown,
 * which serves there as the state that the employee has seen. A success empties the form and shows
 * the record that comes back; a failure loads the record again and keeps the input.
 */
import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { RecordView } from '@/components/details/RecordView';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { FormHeading } from '@/components/inputs/FormHeading';
import { InputTitle } from '@/components/inputs/InputTitle';
import { PhotoStrip } from '@/components/media/PhotoStrip';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import type { UploadFile } from '@/platform/UploadFile';
import { useAppSelector } from '@/store/hooks';

import { DetailCampaignDeliveryApi, type PosmCampaignDelivery } from './deliveryApi';
import { QuantityLines } from './QuantityLines';
import { ReceiptCard } from './ReceiptCard';
import { receiveDelivery } from './receiveDelivery';
import { useQuantities } from './useQuantities';

export interface DeliveryParams {
  /**
   * The quantities are not taken from the list's row but from the record loaded here, which may be
   * newer.
   */
  item: Pick<PosmCampaignDelivery, 'id' | 'delivery'>;
  /** Called when something was received, or may have been. */
  onRefresh?: () => void;
}

/** How much of a material has come, each time with a photo of it. */
export function DetailDeliveryPosmScreen() {
  const { item, onRefresh } = useRoute<'DETAIL_DELIVERY_POSM_SCREEN'>().params;
  const query = useQuantities(DetailCampaignDeliveryApi, { id: item.id });
  const delivery = query.data;
  // receiveDelivery compares this with the employee of each new history entry, to recognise the
  // receipt just sent.
  const employeeId = useAppSelector((state) => state.user.employee_id) ?? '';
  // Kept as text, so that an empty field can be told from a typed 0, which is accepted.
  const [quantity, setQuantity] = useState('');
  const [photos, setPhotos] = useState<readonly UploadFile[]>([]);
  const { tell } = useOverlay();
  const submit = useSubmit();
  // A photo or any typed character counts as unsaved input, even a space, since the text is not
  // trimmed here.
  useConfirmLeave(photos.length > 0 || quantity !== '');

  function send() {
    const [image] = photos;
    const typed = quantity.trim();
    // Each failed check shows its own message and returns no promise, so only the first problem is
    // told and no receipt is made.
    if (!image) return void tell({ message: 'Bạn phải chọn hình ảnh' });
    if (!typed) return void tell({ message: 'Bạn phải nhập số lượng phân bổ' });
    // One to nine digits pass: ' 12 ' is trimmed and becomes 12, and '0' is valid, while '-1',
    // '1.5' and a number of ten digits are turned down.
    if (!/^\d{1,9}$/.test(typed)) return void tell({ message: 'Số lượng phải là số nguyên từ 0 trở lên' });
    const receipt = { id: item.id, quantity: Number(typed), image };
    // The confirm button is rendered only while the record is there, so `delivery` normally holds
    // the histories that were on the screen.
    return receiveDelivery(receipt, employeeId, delivery ?? {}, { tell: () => onRefresh?.() });
  }

  const confirm = () =>
    void submit({
      send,
      notice: 'Bạn đã cập nhật  thành công',
      // The form is emptied only here, so that after a failure the same quantity and photo can be
      // sent again.
      onSent: (now) => {
        setQuantity('');
        setPhotos([]);
        query.show(now);
      },
      onFailed: query.reload,
    });

  return (
    <BarFrame title="Chi tiết giao nhận POSM">
      <RecordView query={query} record={delivery}>
        {({ campaign, histories, ...quantities }) => (
          <>
            <Card style={{ marginBottom: 10 }}>
              <Title size={FontSizes.h18}>{campaign?.name}</Title>
              <Text face="medium" color={Colors.dark}>
                {item.delivery?.name}
              </Text>
              <QuantityLines {...quantities} />
            </Card>
            <InputTitle
              title="Số lượng phân bổ"
              value={quantity}
              onChangeText={setQuantity}
              isQuantity
              inputProps={{ placeholder: 'Nhập số lượng vừa nhận' }}
            />
            <FormHeading text="Hình ảnh thực tế" />
            <PhotoStrip
              photos={photos}
              onChange={setPhotos}
              limit={1}
              within={500}
              emptyText="Chạm vào đây để thêm ảnh"
            />
            <FormHeading text="Lịch sử" />
            {histories?.length ? (
              histories.map((entry) => <ReceiptCard key={entry.id} {...entry} />)
            ) : (
              <Text color={Colors.warm_grey}>Chưa nhận lần nào</Text>
            )}
          </>
        )}
      </RecordView>
      {delivery ? (
        <FootBar>
          <Button text="Xác nhận" onPress={confirm} />
        </FootBar>
      ) : null}
    </BarFrame>
  );
}
