import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { ScannerFrame } from '@/components/media/ScannerFrame';
import { StoreBand } from '@/components/stores/StoreBand';
import { storePlace } from '@/components/stores/StoreListItem';
import { useOwnStore } from '@/components/stores/useOwnStore';
import { useStoreUpdate } from '@/components/stores/useStoreUpdate';
import { useRounds } from '@/components/utils/useRounds';
import { pageInset } from '@/config/theme/Shapes';
import { useOverlay } from '@/navigation/useOverlay';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import { systemAlert } from '@/platform/systemAlert';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { findByCode } from './nearDateItems';

/** From a product's code to the form that its stock is written down in. */
export function NearExpiryScanner() {
  const store = useAppSelector((state) => state.user.store);
  const isHandset = useAppSelector((state) => state.app.isDeviceScaner);
  const [usesCamera, setUsesCamera] = useState(!isHandset);
  const { isSearching, locate } = useStoreUpdate();
  const { busy } = useOverlay();
  const ownStore = useOwnStore();
  const whenOnTop = useWhenOnTop();
  const beginRound = useRounds();
  const dispatch = useAppDispatch();

  async function lookUp(code: string) {
    if (!ownStore()) return;
    const isLatest = beginRound();
    const storeNearDateItem = await busy(findByCode(code));
    if (!isLatest()) return;
    if (storeNearDateItem.length > 0)
      whenOnTop(() => dispatch(actions.navDetailProductExpiredScreen({ storeNearDateItem })));
    else await systemAlert('Sản phẩm không tồn tại', 'Vui lòng quét sản phẩm khác', [{ text: 'Huỷ' }]);
  }

  return (
    <>
      <StoreBand
        text={store ? storePlace(store) : 'Bạn chưa chọn cửa hàng'}
        isUpdating={isSearching}
        onUpdate={() => void locate()}
      />
      <ScannerFrame
        startsByHand
        alwaysCamera={usesCamera}
        hint="Hướng camera vào Barcode để kiểm tra thông tin gói hàng"
        isVerbatim="typed"
        placeholder="Nhập sku"
        onCode={lookUp}
      />
      {usesCamera ? null : (
        <Button text="Bắt đầu quét Barcode" style={styles.start} onPress={() => setUsesCamera(true)} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ start: { marginHorizontal: pageInset } });
