import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { useRealStore } from '@/components/stores/useRealStore';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { EmptyRetryView } from '@/components/states/EmptyRetryView';
import { EmptyView } from '@/components/states/EmptyView';
import { LoadingData } from '@/components/states/LoadingData';
import { formatThousands } from '@/components/utils/numbers';
import { useOnChange } from '@/components/utils/useOnChange';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { ProductStock } from '@/store/stockCount/ProductDetailState';

import { UnitTable, type UnitColumn } from '../shared/UnitTable';
import { ProductPromotions } from './ProductPromotions';
import { StockHead } from './StockHead';

const WHOLE_CHAIN = 0;
/** What the state says when the service knows no such product. */
const NOT_FOUND = 'null';

const columns: readonly UnitColumn<NonNullable<ProductStock['productVariants']>[number]>[] = [
  {
    title: 'Đơn giá',
    valueOf: ({ price }) => (price == null ? price : `${formatThousands(price)} đ`),
    isWide: true,
    isStrong: true,
  },
  { title: 'Tồn kho', valueOf: ({ stock_quantity }) => stock_quantity },
  { title: 'Bán trong 30d', valueOf: ({ sale_quantity_in_30_days: sold }) => Math.round(sold ?? 0) },
];

/** Finds a product by the code that it is opened with. The scanners that share its state rest meanwhile. */
export function ProductByCodeScreen() {
  const { params, goBack } = useRoute<'ProductDetailByCodeScreen'>();
  const {
    dataDetail: product,
    disCount,
    errorDetail,
    isLoadding,
    initComponent,
  } = useAppSelector((state) => state.productDetail);
  const store = useRealStore();
  const dispatch = useAppDispatch();
  const { ask } = useOverlay();

  const ownStore = store?.db_id ?? WHOLE_CHAIN;
  const search = (store_id: number) =>
    dispatch(actions.checksumgetProductDetailRequest({ store_id, sku_or_barcode: params.sku }));

  const begin = useEffectEvent(() => search(ownStore));
  useEffect(() => {
    begin();
    return () => void dispatch(actions.checkSumProductResetStateByKey({ key: 'state' }));
  }, [dispatch]);

  useOnChange(errorDetail, (error) => {
    if (error?.message !== NOT_FOUND) return;
    ask({
      message: 'Không có sản phẩm tại cửa hàng\n Bạn có muốn kiểm tra sản phẩm trong hệ thống',
      yes: 'Kiểm tra',
      no: 'Không',
      onYes: () => search(WHOLE_CHAIN),
      onNo: goBack,
    });
  });

  function body() {
    if (isLoadding || initComponent) return <LoadingData />;
    if (!product)
      return errorDetail?.message === NOT_FOUND ? (
        <EmptyView />
      ) : (
        <EmptyRetryView description={errorDetail?.message} onRetryPress={() => search(ownStore)} />
      );
    return (
      <ScrollBody>
        <StockHead product={product} />
        <UnitTable units={product.productVariants ?? []} columns={columns} />
        <Card style={styles.quantities}>
          <Text color={Colors.warm_grey}>Đơn vị</Text>
          <Text color={Colors.warm_grey} style={styles.quantity}>
            Số lượng trong cửa hàng
          </Text>
        </Card>
        <ProductPromotions promotions={disCount} dateFormat="DD/MM/YYYY" />
      </ScrollBody>
    );
  }

  return <ScreenFrame title="Chi tiết sản phẩm">{body()}</ScreenFrame>;
}

const styles = StyleSheet.create({
  quantities: { flexDirection: 'row', gap: 10 },
  quantity: { flex: 1, textAlign: 'right' },
});
