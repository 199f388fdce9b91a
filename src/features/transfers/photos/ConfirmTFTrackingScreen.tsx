import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { FieldCard } from '@/components/inputs/FieldCard';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { areUploaded, type FormPhoto } from '@/components/media/FormPhoto';
import { Text } from '@/components/Text';
import { pageInset } from '@/config/theme/Shapes';
import { useOpenedStore } from '@/components/stores/useOpenedStore';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { systemAlert } from '@/platform/systemAlert';
import { useAppDispatch } from '@/store/hooks';

import { ownTransfers } from '../kinds/ownTransfers';
import { fromTo } from '../lists/fromTo';
import { TransferOrderRow } from '../lists/TransferOrderRow';
import type { TransferOrder } from '../TransferOrder';
import { isGoodCount, photographOrders, WRONG_COUNT } from './attachPhotos';
import { TransferPhotoStrip } from './TransferPhotoStrip';

export interface ConfirmTransfersParams {
  items: readonly TransferOrder[];
}

/** Gives several orders that leave the store the same photos. */
export function ConfirmTFTrackingScreen() {
  const { params, goBack } = useRoute<'CONFIRM_TF_TRACKING_SCREEN'>();
  const { items } = params;
  const [photos, setPhotos] = useState<readonly FormPhoto[]>([]);
  const store = useOpenedStore();
  const dispatch = useAppDispatch();
  const submit = useSubmit();
  const { notice } = useOverlay();
  useConfirmLeave(photos.length > 0);

  function send() {
    if (!isGoodCount(photos)) return void systemAlert(WRONG_COUNT);
    if (!store?.code) return void systemAlert('Thông báo', 'Vui lòng cập nhật cửa hàng');
    return areUploaded(photos) ? photographOrders(items, photos, store.code) : undefined;
  }

  function close(leftOut: string | null) {
    goBack();
    notice(['Bạn đã upload ảnh thành công', leftOut].filter(Boolean).join('.\n'));
  }

  return (
    <BarFrame title="Xác nhận">
      <FlatList
        data={items}
        keyExtractor={({ transfer_id }) => transfer_id}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.page}
        ListHeaderComponent={
          <View style={styles.head}>
            <Text>{`Số lượng: ${items.length}`}</Text>
            <FieldCard>
              <FieldTitle title="Hình ảnh" isForce />
              <TransferPhotoStrip photos={photos} onChange={setPhotos} />
            </FieldCard>
          </View>
        }
        renderItem={({ item }) => (
          <TransferOrderRow
            order={item}
            place={fromTo(item)}
            onPress={() => dispatch(ownTransfers.opens.detail({ item }))}
          />
        )}
      />
      <FootBar>
        <Button text="Upload" onPress={() => void submit({ send, onSent: close })} />
      </FootBar>
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: pageInset },
  head: { gap: 8, paddingVertical: pageInset },
});
