import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { StatusChip } from '@/components/details/StatusChip';
import { StarRating } from '@/components/inputs/StarRating';
import { ImageProgress } from '@/components/media/ImageProgress';
import { largePicture } from '@/components/media/largePicture';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';

import type { CountedProduct, StatusLook } from './CountedProduct';

interface Props {
  product?: CountedProduct | null;
  status?: StatusLook;
  /** When it was counted. */
  time?: string | null;
  /** What else is known of its count, a line each. */
  children?: ReactNode;
}

/** The product that is being counted: beside its picture, so that its units stay in sight below. */
export const ProductHead = ({ product, status, time, children }: Props) => (
  <View style={styles.head}>
    <ImageProgress
      source={largePicture(product?.images)}
      type="order"
      resizeMode="contain"
      style={styles.picture}
    />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text face="bold" size={FontSizes.h18} color={Colors.dark} selectable>
          {product?.erp_sku}
        </Text>
        {product?.erp_star == null ? null : (
          <StarRating maxStars={3} rating={product.erp_star} fullStarColor={Colors.orange} />
        )}
      </View>
      <Text face="medium" size={FontSizes.medium} color={Colors.dark}>
        {product?.name}
      </Text>
      {status ? (
        <View style={styles.line}>
          <StatusChip {...status} />
          <Text color={Colors.warm_grey}>{dateText(time, 'DD-MM-YYYY, HH:mm')}</Text>
        </View>
      ) : null}
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: 12 },
  picture: { width: 110, height: 110, borderRadius: Corners.control },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 4 },
});
