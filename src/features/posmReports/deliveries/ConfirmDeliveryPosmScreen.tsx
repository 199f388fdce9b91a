/*
 * Lists the materials that one campaign sends to the employee's store, each with its picture,
 * quantities and a button to confirm a receipt. The campaign's id comes from the params and the
 * store id from the app state; a single record then supplies both the heading's name and the rows.
 * The button opens the receipt screen and passes this list's reload along as onRefresh, so that a
 * receipt made there can bring the quantities here up to date.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { BarFrame } from '@/components/frame/BarFrame';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { ImageProgress } from '@/components/media/ImageProgress';
import { EmptyView } from '@/components/states/EmptyView';
import { Title } from '@/components/Title';
import { NoPicture } from '@/features/posm/shared/NoPicture';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { StoreHeading } from '../StoreHeading';
import { DetailDeliveryPosmApi, type PosmCampaignDelivery, type PosmDeliveryCampaign } from './deliveryApi';
import { QuantityLines } from './QuantityLines';
import { useQuantities } from './useQuantities';

export interface DeliveryCampaignParams {
  /**
   * The id is all that is read from the params; the name comes with the loaded record.
   */
  item: Pick<PosmDeliveryCampaign, 'id'>;
}

/** What a campaign sends to the employee's store, and how much of it has come. */
export function ConfirmDeliveryPosmScreen() {
  const { item } = useRoute<'CONFIRM_DELIVERY_POSM_SCREEN'>().params;
  // Deliveries is mounted only when this is defined, so its call does not run without a store.
  const storeId = useAppSelector((state) => state.user.store?.db_id);
  return (
    <BarFrame title="Xác nhận POSM">
      {storeId === undefined ? (
        <EmptyView text="Vui lòng cập nhật cửa hàng" />
      ) : (
        <Deliveries id={item.id} storeId={storeId} />
      )}
    </BarFrame>
  );
}

function Deliveries(campaign: Parameters<typeof DetailDeliveryPosmApi>[0]) {
  // Until the record is there, name and rows are both undefined, and StoreHeading leaves its title
  // out.
  const query = useQuantities(DetailDeliveryPosmApi, campaign);
  const dispatch = useAppDispatch();
  return (
    <PagedList
      source={listOfQuery(query, query.data?.campaign_delivery)}
      emptyText="Hiện không có dữ liệu"
      header={<StoreHeading title={query.data?.name} />}
      renderItem={(item) => (
        <DeliveryCard
          item={item}
          onConfirm={() =>
            dispatch(
              actions.navChangeScreen({
                screenName: 'DETAIL_DELIVERY_POSM_SCREEN',
                item,
                onRefresh: query.reload,
              }),
            )
          }
        />
      )}
    />
  );
}

/**
 * Name and picture sit in the nested `delivery`, which may be null, while the quantities are on
 * the row itself. The row is spread whole into QuantityLines, which reads just its two quantities.
 */
const DeliveryCard = ({ item, onConfirm }: { item: PosmCampaignDelivery; onConfirm: () => void }) => (
  <Card>
    <Title>{item.delivery?.name}</Title>
    <View style={styles.row}>
      <ImageProgress
        source={{ uri: item.delivery?.modified_image_url }}
        resizeMode="contain"
        style={styles.picture}
        fallback={<NoPicture text="No Image" />}
      />
      <View style={styles.quantities}>
        <QuantityLines {...item} />
      </View>
    </View>
    <Button text="Xác nhận" outlined onPress={onConfirm} />
  </Card>
);

/**
 * The picture is fitted whole into a square of 100 by 100: one of 400 by 200 is drawn at 100 by
 * 50. The quantities take the width that remains.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 100, height: 100 },
  quantities: { flex: 1, justifyContent: 'center', gap: 8 },
});
