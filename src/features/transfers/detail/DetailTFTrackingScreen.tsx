import dayjs from 'dayjs';

import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { PageSpinner } from '@/components/states/PageSpinner';
import { useNews } from '@/data/once/newsOf';
import { useCallQuery } from '@/data/useCallQuery';
import { useRoute } from '@/navigation/useRoute';

import { DetailTFApi } from '../kinds/ownTransfers';
import { transferNews } from '../photos/attachPhotos';
import { OrderPhotos } from '../photos/OrderPhotos';
import { hasPhotos } from '../TransferOrder';
import { TransferPage } from './TransferPage';

/** An order of the service that also keeps photos. They are changed only as the service has them now. */
export function DetailTFTrackingScreen() {
  const { item, product } = useRoute<'DetailTFTrackingScreen'>().params;
  const query = useCallQuery(DetailTFApi, { id: item.transfer_id });
  const order = query.data ?? item;
  const { receiving_date } = order;
  useNews(transferNews, (now) => {
    if (!now) query.reload();
    else if (now.transfer_id === item.transfer_id) query.takeOver(now);
  });

  function photos() {
    if (!hasPhotos(order)) return null;
    if (query.data) return <OrderPhotos order={query.data} />;
    return query.isLoading ? <PageSpinner /> : <LoadFailedRow onRetry={query.reload} />;
  }

  return (
    <TransferPage order={order} product={product}>
      {photos()}
      {receiving_date ? (
        <TextValueSpaceBetween text="Ngày nhận:" value={dayjs(receiving_date).format('DD-MM-YYYY')} />
      ) : null}
    </TransferPage>
  );
}
