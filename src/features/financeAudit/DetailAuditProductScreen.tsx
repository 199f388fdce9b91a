import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { graphql } from 'relay-runtime';

import type { FinanceCheckInventoryProductTrackingCouchDBQuery } from '@/__generated__/FinanceCheckInventoryProductTrackingCouchDBQuery.graphql';
import { BarFrame } from '@/components/frame/BarFrame';
import { fixedList } from '@/components/lists/fixedList';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { RowList } from '@/components/lists/RowList';
import { ImageProgress } from '@/components/media/ImageProgress';
import { TabBar } from '@/components/tabs/TabBar';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useRoute } from '@/navigation/useRoute';

import type { AuditedProduct } from './AuditedProduct';
import type { AuditSession } from './AuditSession';
import { pictureOf } from './pictureOf';
import { ScanRow } from './ScanRow';

const query = graphql`
  query FinanceCheckInventoryProductTrackingCouchDBQuery(
    $couchdb_db_name: String!
    $tracking_ids: [String]!
  ) {
    financeCheckInventoryProductTrackingCouchDB(
      couchdb_db_name: $couchdb_db_name
      tracking_ids: $tracking_ids
    ) {
      id
      product_variant_id
      new_stock_quantity
      amount_change
      type_scan
      barcode
    }
  }
`;

export interface AuditedProductParams {
  productInfo: AuditedProduct;
  currentInfoDb: AuditSession;
}

/** How a product came to its count, unit by unit: every scan, the latest first. */
export function DetailAuditProductScreen() {
  const { productInfo: product, currentInfoDb } = useRoute<'DetailAuditProductScreen'>().params;
  const [position, setPosition] = useState(0);
  const units = (product.productVariants ?? []).slice(0, MOST_UNITS);
  const tracking_ids = [...(product.tracking_ids ?? [])].reverse();
  const scans = useGraphQuery<FinanceCheckInventoryProductTrackingCouchDBQuery>(
    query,
    { couchdb_db_name: currentInfoDb.couchdb_db_name, tracking_ids },
    { force: true, skip: tracking_ids.length === 0 },
  );
  const scansOfUnit = (scans.data?.financeCheckInventoryProductTrackingCouchDB ?? []).filter(
    ({ product_variant_id }) => String(product_variant_id) === String(units[position]?.db_id),
  );

  return (
    <BarFrame title="Nhật ký hoạt động">
      <RowList
        source={tracking_ids.length > 0 ? listOfQuery(scans, scansOfUnit) : fixedList(scansOfUnit)}
        emptyText="Chưa có dữ liệu"
        contentContainerStyle={{ paddingTop: 0 }}
        header={
          <View style={styles.head}>
            <View style={styles.product}>
              <Text face="demiBold" color={Colors.white} style={styles.sku}>
                {product.erp_sku}
              </Text>
              <ImageProgress
                source={pictureOf(product.image)}
                type="order"
                resizeMode="contain"
                style={styles.picture}
              />
              <Title numberOfLines={2} style={styles.name}>
                {product.erp_name}
              </Title>
            </View>
            <View style={styles.units}>
              <View style={{ width: `${(units.length / MOST_UNITS) * 100}%`, marginBottom: -1 }}>
                <TabBar
                  titles={units.map(({ unit }) => unit ?? '')}
                  value={position}
                  onChange={setPosition}
                />
              </View>
            </View>
            <View accessible style={styles.count}>
              <Text color={Colors.warm_grey}>Số lượng đang có</Text>
              <Text face="demiBold" size={FontSizes.larg} color={Colors.dark}>
                {product.count_quantity?.[position]?.quantity ?? 0}
              </Text>
            </View>
          </View>
        }
        renderItem={(scan) => <ScanRow scan={scan} />}
      />
    </BarFrame>
  );
}

const MOST_UNITS = 4;

const styles = StyleSheet.create({
  head: { backgroundColor: Colors.white },
  product: { alignItems: 'center', gap: 8, padding: 12 },
  sku: {
    alignSelf: 'flex-start',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: Corners.control,
    overflow: 'hidden',
    backgroundColor: Colors.primaryKeyColor,
  },
  picture: { width: 110, height: 110, borderRadius: Corners.control },
  name: { textAlign: 'center' },
  units: { borderBottomWidth: 1, borderBottomColor: Colors.greyBorder },
  count: { alignItems: 'center', gap: 2, padding: 12 },
});
