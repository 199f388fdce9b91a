import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { shadow } from '@/components/frame/shadow';
import { SearchButton } from '@/components/media/SearchButton';
import { EmptyView } from '@/components/states/EmptyView';
import { useOwnStore } from '@/components/stores/useOwnStore';
import { pageInset } from '@/config/theme/Shapes';
import { GetMeApi } from '@/data/calls/GetMeApi';
import { GUIDE_NEAR_STORE } from '@/features/help/shared/guides/GUIDE_NEAR_STORE';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { withChange, withoutLine, withProduct, type Basket, type BasketProduct } from './Basket';
import { BasketLineCard } from './BasketLineCard';
import { findStores, type StoreWithStock } from './findStores';
import { StoresSheet } from './StoresSheet';

/** Collects what a customer needs, and finds the stores that have all of it. */
export function BasketScreen() {
  const ownStore = useOwnStore();
  const [basket, setBasket] = useState<Basket>([]);
  const [stores, setStores] = useState<readonly StoreWithStock[]>([]);
  const dispatch = useAppDispatch();
  const submit = useSubmit();
  useConfirmLeave(basket.length > 0);

  // An ended session shows now, before anything has been collected.
  useEffect(() => void GetMeApi().catch(() => {}), []);

  const addProduct = () =>
    dispatch(
      actions.navChangeScreen({
        screenName: 'SCAN_PRODUCT_NEAR_STORE_SCREEN',
        selectedProduct: (product: BasketProduct) => setBasket((held) => withProduct(held, product)),
      }),
    );

  function ask() {
    const store = ownStore();
    return store ? findStores(store.db_id, basket) : undefined;
  }

  return (
    <BarFrame title="Danh sách sản phẩm" guide={GUIDE_NEAR_STORE}>
      <SearchButton text="Nhập mã SKU hoặc tên sản phẩm" onPress={addProduct} />
      <ScrollBody contentContainerStyle={styles.list}>
        {basket.length === 0 ? (
          <EmptyView icon="basket-outline" text="Thêm những sản phẩm khách cần để tìm cửa hàng còn đủ hàng" />
        ) : null}
        {basket.map((line) => (
          <BasketLineCard
            key={line.product.db_id}
            line={line}
            onChange={(changes) => setBasket((held) => withChange(held, line, changes))}
            onRemove={() => setBasket((held) => withoutLine(held, line))}
          />
        ))}
      </ScrollBody>
      <View style={styles.bar}>
        <Button
          text="Tìm kiếm cửa hàng gần nhất"
          disabled={basket.length === 0}
          onPress={() => void submit({ send: ask, onSent: setStores })}
        />
      </View>
      <StoresSheet stores={stores} onClose={() => setStores([])} />
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingTop: 0 },
  bar: { ...shadow(30), paddingHorizontal: pageInset, paddingVertical: 4 },
});
