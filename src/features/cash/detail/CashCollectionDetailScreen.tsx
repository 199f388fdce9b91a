import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { graphql } from 'relay-runtime';

import type { StoreQuery as StoreOfOrder } from '@/__generated__/StoreQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { CollapsibleSection } from '@/components/details/CollapsibleSection';
import { DetailText } from '@/components/details/DetailText';
import { RecordView } from '@/components/details/RecordView';
import { StatusChip } from '@/components/details/StatusChip';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { useTellNewer } from '@/components/lists/useTellNewer';
import { PhotoTiles } from '@/components/media/PhotoTiles';
import { storeText } from '@/components/stores/storeText';
import { Text } from '@/components/Text';
import { joinKnown } from '@/components/utils/joinKnown';
import { cashStatusOf, COURIER_SYNC } from '@/config/cashStatus';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { cashNews } from '@/data/calls/cashNews';
import { SyncToGHTK } from '@/data/calls/changeCashOrder';
import { DetailCashCollection } from '@/data/calls/findCashChange';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useNews } from '@/data/once/newsOf';
import { useCallQuery } from '@/data/useCallQuery';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import type { CashCollection } from '@/store/cash/CashCollection';
import { useAppDispatch } from '@/store/hooks';

import { CancelDialog } from '../CancelDialog';
import { canCancel, isOpenOrder, totalOf, vnd, type CashUser } from '../cashTexts';
import { OrderFacts } from '../OrderFacts';
import { CollectInfoItem } from './CollectInfoItem';
import { DenominationItem } from './DenominationItem';

const query = graphql`
  query StoreQuery($code: String) {
    store(code: $code, app: Employee) {
      ...FoundStore @relay(mask: false)
      address
      province
      district
      ward
    }
  }
`;

/** The order as the list below shows it, until the service has told more. */
export type CashOrderParams = CashCollection & {
  userGetMe?: CashUser;
};

function StoreOfCash({ code }: { code: string }) {
  const found = useGraphQuery<StoreOfOrder>(query, { code });
  const store = found.data?.store?.[0];
  if (found.error && !isAlreadyShown(found.error)) return <LoadFailedRow onRetry={found.reload} />;
  return <DetailText label="Cửa hàng :" value={store && storeText(store)} />;
}

/** One hand-over of cash: what was counted, who has it, and what can still be done about it. */
export function CashCollectionDetailScreen() {
  const { params, goBack } = useRoute<'CASH_COLLECT_DETAIL_SCREEN'>();
  const { userGetMe, ...listed } = params;
  /** As it was seen when the reason was asked for. */
  const [cancelled, setCancelled] = useState<CashCollection | null>(null);
  const detail = useCallQuery(DetailCashCollection, { id: listed.id });
  /** A colleague may have been at it: only the service's own record says what can be done. */
  const now = detail.data;
  const order = now ?? listed;
  const status = cashStatusOf(order.status);
  const isOpen = now && isOpenOrder(now);
  const dispatch = useAppDispatch();
  const submit = useSubmit();
  const { ask } = useOverlay();

  useTellNewer(cashNews, listed, now);
  useNews(cashNews, (changed) => {
    if (!changed || changed.id === listed.id) detail.show(changed);
  });

  const askForSync = (unsynced: CashCollection) =>
    ask({
      title: 'Thông báo',
      message:
        'Đơn hàng sẽ được tạo và đồng bộ qua hệ thống của đối tác GHTK, bạn có muốn tiếp tiếp tục tạo?',
      no: 'Đóng',
      onYes: () =>
        void submit({
          send: () => SyncToGHTK(unsynced),
          notice: 'Đồng bộ đơn hàng qua hệ thống của GHTK thành công',
          onSent: goBack,
        }),
    });

  const complete = (data: CashCollection) =>
    void dispatch(
      actions.navChangeScreen({
        screenName: 'CollecterInfoUpdateScreen',
        params: { data, goBack },
      }),
    );

  return (
    <BarFrame title={`Đơn thu hộ #${order.id}`}>
      <RecordView query={detail} record={order}>
        {() => (
          <>
            <Card>
              <View style={styles.head}>
                <Text face="bold" size={FontSizes.h20} color={Colors.dark} style={styles.total}>
                  {vnd(totalOf(order))}
                </Text>
                <StatusChip text={status.label} color={status.color} />
              </View>
              <OrderFacts order={order} />
              <StoreOfCash code={order.storeCode} />
              <DetailText
                label="Tài xế :"
                value={order.driver && joinKnown([order.driver.name, order.driver.phone])}
              />
              <DetailText label="Ghi chú :" value={order.note} />
              {isOpen && now.ghtk?.is_sync === COURIER_SYNC.NOT_YET ? (
                <Button outlined materialIcon="sync" text="Đồng bộ GHTK" onPress={() => askForSync(now)} />
              ) : null}
            </Card>
            <CollapsibleSection title="Khoản thu">
              {(order.revenueDetails ?? []).map((item, index) => (
                <CollectInfoItem key={index} data={{ item, index }} />
              ))}
            </CollapsibleSection>
            {order.revenuedenomination?.length ? (
              <CollapsibleSection title="Tiền mặt">
                <Card>
                  {order.revenuedenomination.map((item, index) => (
                    <DenominationItem key={index} item={item} />
                  ))}
                </Card>
              </CollapsibleSection>
            ) : null}
            {now?.images?.length ? (
              <CollapsibleSection title="Biên bản">
                <PhotoTiles isGrid images={now.images.map(({ url }) => url)} />
              </CollapsibleSection>
            ) : null}
          </>
        )}
      </RecordView>
      {now && (isOpen || canCancel(userGetMe, now)) ? (
        <FootBar>
          {canCancel(userGetMe, now) ? (
            <Button outlined color={Colors.red_F13642} text="Huỷ đơn" onPress={() => setCancelled(now)} />
          ) : null}
          {isOpen ? <Button text="Hoàn tất" onPress={() => complete(now)} /> : null}
        </FootBar>
      ) : null}
      {cancelled ? (
        <CancelDialog
          order={cancelled}
          onCancelled={goBack}
          onMoved={(moved) => moved && setCancelled(canCancel(userGetMe, moved) ? moved : null)}
          onClose={() => setCancelled(null)}
        />
      ) : null}
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  total: { flex: 1 },
});
