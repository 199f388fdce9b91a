import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { PageSpinner } from '@/components/states/PageSpinner';
import { Text } from '@/components/Text';
import { formatCurrency } from '@/components/utils/numbers';
import { useOnChange } from '@/components/utils/useOnChange';
import { STATUS_HOTLINE_SUPPORT } from '@/config/hotlineStatus';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { useRestQuery } from '@/data/rest/useRestQuery';
import { useSubmit } from '@/navigation/useSubmit';
import { systemAlert } from '@/platform/systemAlert';

import { confirmProducts } from './confirmProducts';
import { GetProductsApi } from './hotlineApi';
import { HotlineProduct } from './HotlineProduct';
import { isValidQuantity } from './storeQuantity';

interface Props {
  /** The request's id, and how far it has come. */
  id: number;
  status?: number | null;
  /** Shows the request as it is now. */
  onChanged: () => void;
}

/** The products of a request to the hotline. Once the buyers have checked them, the store says how many it takes. */
export function HotlineProducts({ id, status, onChanged }: Props) {
  const { data: products, isLoading, error, reload } = useRestQuery(GetProductsApi, { id });
  const [typed, setTyped] = useState<Record<number, string>>({});
  const submit = useSubmit();
  // The buyers, or a colleague, may have changed the quantities with it.
  useOnChange(status, reload);
  const isOpen = status === STATUS_HOTLINE_SUPPORT.STATUS_CHECKED;

  function confirm() {
    if (!products) return;
    Keyboard.dismiss();
    const taken = products.map((product) => ({
      id: product.id,
      store_quantity: Number(typed[product.id] ?? product.store_quantity ?? 0),
    }));
    const isValid = products.every(({ buyer_quantity }, index) =>
      isValidQuantity(taken[index]!.store_quantity, buyer_quantity),
    );
    if (!isValid) return void systemAlert('Thông báo', 'Số lượng store xác nhận không hợp lệ');
    return confirmProducts(id, taken);
  }

  const press = () =>
    submit({
      send: confirm,
      onSent: () => {
        setTyped({});
        reload();
        onChanged();
      },
      onFailed: onChanged,
    });

  const total = products?.reduce((sum, { amount }) => sum + (amount ?? 0), 0) ?? 0;
  return (
    <View>
      <Text role="heading" face="bold" size={FontSizes.medium} style={styles.line}>
        Sản phẩm
      </Text>
      {products?.map((product) => (
        <HotlineProduct
          key={product.id}
          product={product}
          typed={typed[product.id]}
          onType={
            isOpen ? (digits) => setTyped((others) => ({ ...others, [product.id]: digits })) : undefined
          }
        />
      ))}
      {!products && isLoading ? <PageSpinner /> : null}
      {error && !isAlreadyShown(error) ? <LoadFailedRow onRetry={reload} /> : null}
      {products ? (
        <Text face="demiBold" size={FontSizes.medium} style={styles.line}>
          Tổng tiền: {formatCurrency(total)}
        </Text>
      ) : null}
      {isOpen ? (
        <View style={styles.line}>
          <Button text="Xác nhận" disabled={!products} onPress={() => void press()} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ line: { paddingHorizontal: pageInset, paddingVertical: 4 } });
