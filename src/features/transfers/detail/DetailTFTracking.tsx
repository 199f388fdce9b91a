import { useRoute } from '@/navigation/useRoute';

import { TransferPage } from './TransferPage';

/** An order of the main service, as its list gave it. */
export function DetailTFTracking() {
  const { item, product } = useRoute<'DetailTFTracking'>().params;
  return <TransferPage order={item} product={product} />;
}
