import { useRoute } from '@/navigation/useRoute';
import { useAppDispatch } from '@/store/hooks';

import type { TransferKind } from '../TransferKind';
import { mainTabs } from './mainTabs';
import { TransferTabs } from './TransferTabs';

/** The store's orders that carry one product. */
export function ListTFFromProductScreen({ kind }: { kind: TransferKind }) {
  const { product } = useRoute<'LIST_TF_FROM_PRODUCT_SCREEN'>().params ?? {};
  const dispatch = useAppDispatch();
  return (
    <TransferTabs
      title={product?.name}
      tabsOf={(store) => mainTabs(store, (item) => dispatch(kind.opens.detail({ item, product })), product)}
    />
  );
}
