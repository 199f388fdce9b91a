import { View } from 'react-native';

import { BarFrame } from '@/components/frame/BarFrame';
import { Icon } from '@/components/icons/Icon';
import { ScannerFrame } from '@/components/media/ScannerFrame';
import { StoreBand } from '@/components/stores/StoreBand';
import { useRealStore } from '@/components/stores/useRealStore';
import { useStoreUpdate } from '@/components/stores/useStoreUpdate';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { GUIDE_PRODUCT_APP } from '@/features/help/shared/guides/GUIDE_PRODUCT_APP';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { useFoundProduct } from './useFoundProduct';

const texts = {
  product: { title: 'Sản phẩm', aim: 'tìm kiếm' },
  checksum: { title: 'Kiểm kê', aim: 'kiểm kê' },
};

/** From a product's code to its price, stock and place; or to its count. */
export function ProductScanScreen() {
  const { type } = useRoute<'ProductScanScreen'>().params;
  const store = useRealStore();
  const { isSearching, locate } = useStoreUpdate();
  const openProduct = useFoundProduct({ type });
  const dispatch = useAppDispatch();
  const { title, aim } = texts[type];
  return (
    <BarFrame
      title={title}
      guide={type === 'product' ? GUIDE_PRODUCT_APP : undefined}
      rightView={
        type === 'checksum' ? (
          <View style={{ paddingHorizontal: pageInset }}>
            <Icon materialIcon="help-circle-outline" size={30} color={Colors.white} />
          </View>
        ) : undefined
      }
    >
      {store || type === 'checksum' ? null : (
        <StoreBand
          text="Chưa cập nhật cửa hàng: chỉ tìm được trong toàn hệ thống"
          isUpdating={isSearching}
          onUpdate={() => void locate()}
        />
      )}
      <ScannerFrame
        hint={`Hướng camera vào mã vạch hoặc QR để tiến hành ${aim} sản phẩm.`}
        isVerbatim="typed"
        placeholder="Nhập mã SKU hoặc tên sản phẩm"
        onSearch={() => dispatch(actions.navSearchProductInfo({ type }))}
        onCode={openProduct}
      />
    </BarFrame>
  );
}
