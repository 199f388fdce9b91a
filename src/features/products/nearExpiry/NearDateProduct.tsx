import { StyleSheet } from 'react-native';

import { Card } from '@/components/Card';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { ImageProgress } from '@/components/media/ImageProgress';
import { ImageUrlUtils } from '@/components/media/ImageUrlUtils';

import type { NearDateItem } from './nearDateItems';

/** Whose stock it is. */
export const NearDateProduct = ({ variant }: { variant: NearDateItem['productVariant'] }) => (
  <Card style={styles.card}>
    <ImageProgress
      source={{ uri: ImageUrlUtils.getUrl(variant?.product?.images?.[0], '_m') }}
      fallback={null}
      resizeMode="contain"
      style={styles.picture}
    />
    <TextValueSpaceBetween text="Tên sản phẩm" value={variant?.product?.name} />
    <TextValueSpaceBetween text="SKU" value={variant?.sku} containerStyle={styles.last} />
  </Card>
);

const styles = StyleSheet.create({
  card: { marginTop: 0, marginBottom: 12, paddingBottom: 0 },
  picture: { alignSelf: 'center', width: 110, height: 110 },
  last: { borderBottomWidth: 0 },
});
