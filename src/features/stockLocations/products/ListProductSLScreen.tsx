import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { graphql } from 'relay-runtime';

import type { WarehouseAuditProductQuery } from '@/__generated__/WarehouseAuditProductQuery.graphql';
import { Card } from '@/components/Card';
import { BarButton } from '@/components/frame/BarButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { EmptyView } from '@/components/states/EmptyView';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { ProductPicture } from '../shared/ProductPicture';

const query = graphql`
  query WarehouseAuditProductQuery($sku: String, $limit: Int, $page: Int, $store_id: Int!) {
    warehouseAuditProduct(page: $page, limit: $limit, sku: $sku, store_id: $store_id) {
      id
      db_id
      product_id
      product {
        images
        erp_sku
        name
      }
    }
  }
`;

/** The products whose places in the warehouse are to be checked. */
export function ListProductSLScreen() {
  const store = useAppSelector(({ user }) => user.store);
  const [searchKey, setSearchKey] = useState('');
  const products = usePagedQuery<WarehouseAuditProductQuery>(
    query,
    { sku: searchKey, store_id: store?.db_id ?? 0 },
    { skip: !store },
  );
  const dispatch = useAppDispatch();
  const check = (product_code?: string) =>
    dispatch(actions.navChangeScreen({ screenName: 'TAB_STOCK_LOCATION_WH_SCREEN', product_code }));

  return (
    <BarFrame title="Danh sách sản phẩm" rightView={<BarButton text="Scan" onPress={() => check()} />}>
      {store ? (
        <>
          <SearchField
            value={searchKey}
            onSearch={setSearchKey}
            delay={null}
            placeholder="Nhập sku sản phẩm"
          />
          <PagedList
            source={products}
            emptyIcon="barcode-off"
            emptyText="Không có sản phẩm"
            renderItem={({ product }) => (
              <Card onPress={() => check(product?.erp_sku ?? undefined)} style={styles.card}>
                <ProductPicture images={product?.images} size={50} />
                <View style={styles.texts}>
                  <Text face="medium" size={FontSizes.medium} color={Colors.dark}>
                    {product?.name || 'Chưa rõ tên sản phẩm'}
                  </Text>
                  <Text color={Colors.warm_grey}>{product?.erp_sku}</Text>
                </View>
              </Card>
            )}
          />
        </>
      ) : (
        <EmptyView icon="store-off-outline" text="Bạn chưa chọn cửa hàng" />
      )}
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
});
