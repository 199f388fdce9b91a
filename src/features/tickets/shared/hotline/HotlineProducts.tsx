import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { LoadState } from '@/components/states/LoadState';
import { Text } from '@/components/Text';
import { formatCurrency } from '@/components/utils/numbers';
import { useOnChange } from '@/components/utils/useOnChange';
import { STATUS_HOTLINE_SUPPORT } from '@/config/hotlineStatus';
import { FontSizes } from '@/config/theme/Fonts';
import { useNews } from '@/data/once/newsOf';
import { useCallQuery } from '@/data/useCallQuery';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useSubmit } from '@/navigation/useSubmit';
import { systemAlert } from '@/platform/systemAlert';
import { useAppSelector } from '@/store/hooks';

import { confirmProducts } from './confirmProducts';
import { GetProductsApi, type HotlineTicketProduct } from './hotlineApi';
import { hotlineNews } from './hotlineNews';
import { HotlineProduct } from './HotlineProduct';
import { isValidQuantity, quantityError } from './storeQuantity';

interface Props {
  /** The request's id, and how far it has come. */
  id: number;
  status?: number | null;
  /** The request as it was loaded last: its products are loaded anew with it. */
  ticket: object;
}

/** The products of a request to the hotline. Once the buyers have checked them, the store says how many it takes. */
export function HotlineProducts({ id, status, ticket }: Props) {
  const query = useCallQuery(GetProductsApi, { id });
  const { data: products, reload, takeOver } = query;
  const [typed, setTyped] = useState<Record<number, string>>({});
  /** Once something was wrong, each product says what. */
  const [wasRefused, setWasRefused] = useState(false);
  const employeeId = useAppSelector((state) => state.user.db_id);
  const submit = useSubmit();
  // The buyers, or a colleague, may have changed the quantities with it.
  useOnChange(ticket, reload);
  useNews(hotlineNews, (changed) => {
    if (changed?.id === id && changed.products) takeOver(changed.products);
  });
  const isOpen = status === STATUS_HOTLINE_SUPPORT.STATUS_CHECKED;

  const digitsOf = ({ id: line, store_quantity }: HotlineTicketProduct) =>
    typed[line] ?? String(store_quantity ?? '');

  useConfirmLeave(
    isOpen &&
      products?.some((product) => digitsOf(product) !== String(product.store_quantity ?? '')) === true,
  );

  function fieldOf(product: HotlineTicketProduct) {
    const digits = digitsOf(product);
    const isJudged = wasRefused || product.id in typed;
    return {
      digits,
      error: isJudged ? quantityError(digits, product.buyer_quantity) : undefined,
      onChange: (changed: string) => setTyped((others) => ({ ...others, [product.id]: changed })),
    };
  }

  function confirm() {
    if (!products) return;
    Keyboard.dismiss();
    const taken = products.map((product) => ({
      id: product.id,
      store_quantity: Number(digitsOf(product)),
    }));
    const isValid = products.every(({ buyer_quantity }, index) =>
      isValidQuantity(taken[index]!.store_quantity, buyer_quantity),
    );
    setWasRefused(!isValid);
    if (!isValid) return void systemAlert('Thông báo', 'Số lượng store xác nhận không hợp lệ');
    return confirmProducts({ id, status, products }, taken, { db_id: employeeId });
  }

  const press = () =>
    submit({
      send: confirm,
      notice: 'Bạn đã xác nhận số lượng thành công!',
      onSent: () => setTyped({}),
    });

  const total = products?.reduce((sum, { amount }) => sum + (amount ?? 0), 0) ?? 0;
  return (
    <View>
      <Text role="heading" face="bold" size={FontSizes.medium} style={styles.line}>
        Sản phẩm
      </Text>
      {products?.map((product) => (
        <HotlineProduct key={product.id} product={product} field={isOpen ? fieldOf(product) : undefined} />
      ))}
      <LoadState {...query} />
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

const styles = StyleSheet.create({ line: { paddingVertical: 4 } });
