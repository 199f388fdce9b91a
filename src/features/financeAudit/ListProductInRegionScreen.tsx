import { StyleSheet, View } from 'react-native';

import type { FinanceCheckInventoryProductsCouchDBQuery } from '@/__generated__/FinanceCheckInventoryProductsCouchDBQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { Text } from '@/components/Text';
import { TYPE_STATUS_REGION } from '@/config/financeAuditStatus';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { productsQuery } from './AuditedProduct';
import { AuditedProductRow } from './AuditedProductRow';
import type { AuditSession } from './AuditSession';
import { newestFirst } from './newestFirst';
import { useRegions, type Region } from './regions';
import { sendVerdict } from './sendVerdict';
import { useOnReturn } from './useOnReturn';

export interface RegionParams {
  infoRegion: Region;
  currentInfoDb: AuditSession;
}

const { SUBMITTED, ACCEPTED, REJECTED } = TYPE_STATUS_REGION;

/** What was counted in a region, which is accepted or rejected as a whole. */
export function ListProductInRegionScreen() {
  const { params, goBack } = useRoute<'ListProductInRegionScreen'>();
  const { infoRegion, currentInfoDb } = params;
  const regions = useRegions(currentInfoDb);
  const region =
    regions.data?.financeCheckInventoryAreaCouchDB?.find(({ db_id }) => db_id === infoRegion.db_id) ??
    infoRegion;
  const products = useGraphQuery<FinanceCheckInventoryProductsCouchDBQuery>(
    productsQuery,
    { couchdb_db_name: currentInfoDb.couchdb_db_name, product_ids: region.product_ids ?? [] },
    { force: true },
  );
  const employee = useAppSelector(({ user }) => user.db_id);
  const dispatch = useAppDispatch();
  const { ask } = useOverlay();
  const submit = useSubmit();

  function reload() {
    regions.reload();
    products.reload();
  }
  useOnReturn(reload);

  // Nobody decides on products that they haven't seen.
  const seen = products.data && {
    region,
    products: products.data.financeCheckInventoryProductsCouchDB ?? [],
  };
  const decide = (status: number, verb: string) =>
    ask({
      title: 'Xác nhận',
      message: `Bạn có chắc chắn muốn ${verb} vùng này?`,
      no: 'Hủy',
      onYes: () =>
        void submit({
          send: () => seen && sendVerdict(currentInfoDb, seen, status, employee),
          notice: `Đã ${verb} ${region.name ?? 'khu vực'}`,
          onSent: goBack,
          onFailed: reload,
          failure: { fallback: 'Thao tác thất bại, xảy ra lỗi' },
        }),
    });

  return (
    <BarFrame title={region.scanner_name ?? ''}>
      <View style={styles.name}>
        <Text color={Colors.dark} numberOfLines={1}>
          Tên vùng: <Text face="demiBold">{region.name}</Text>
        </Text>
      </View>
      <PagedList
        source={listOfQuery(
          { ...products, reload },
          newestFirst(products.data?.financeCheckInventoryProductsCouchDB),
        )}
        emptyText="Chưa có sản phẩm nào được đếm"
        renderItem={(product) => (
          <AuditedProductRow
            product={product}
            onPress={() => dispatch(actions.navDetailAuditProduct({ productInfo: product, currentInfoDb }))}
          />
        )}
      />
      {region.status === SUBMITTED ? (
        <FootBar>
          <Button
            text="Từ chối"
            color={Colors.red}
            disabled={!seen}
            onPress={() => decide(REJECTED, 'từ chối')}
          />
          <Button text="Chấp nhận" disabled={!seen} onPress={() => decide(ACCEPTED, 'chấp nhận')} />
        </FootBar>
      ) : null}
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  name: { paddingVertical: 10, paddingHorizontal: pageInset, backgroundColor: Colors.white },
});
