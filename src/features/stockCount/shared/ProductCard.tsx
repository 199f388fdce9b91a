import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { StatusChip } from '@/components/details/StatusChip';
import { Icon } from '@/components/icons/Icon';
import { ImageProgress } from '@/components/media/ImageProgress';
import { largePicture } from '@/components/media/largePicture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';

import type { CountedProduct, StatusLook } from './CountedProduct';

interface Props {
  product?: CountedProduct | null;
  status: StatusLook;
  /** When it was counted. */
  time?: string | null;
  /** What the count came to: labels with their values, two to a line. */
  figures?: readonly (readonly [label: string, value: string | number | null | undefined])[];
  onPress: () => void;
  /** Takes the place of the arrow at the right, such as a tick. */
  side?: ReactNode;
  /** What can be done with the product from the list. */
  children?: ReactNode;
}

const arrow = <Icon materialIcon="chevron-right" size={28} color={Colors.warm_grey} />;

/** A product in a list of those to count, or counted. */
export const ProductCard = ({
  product,
  status,
  time,
  figures = [],
  onPress,
  side = arrow,
  children,
}: Props) => (
  <Card style={styles.card}>
    <View style={styles.row}>
      <Touchable onPress={onPress} style={styles.body}>
        <View style={styles.row}>
          <View style={styles.picture}>
            <ImageProgress
              source={largePicture(product?.images)}
              type="order"
              resizeMode="contain"
              style={styles.image}
            />
            <Text face="demiBold" size={13}>
              {product?.erp_sku}
            </Text>
          </View>
          <View style={styles.texts}>
            <View style={styles.line}>
              <StatusChip {...status} />
              <Text size={13} color={Colors.warm_grey}>
                {dateText(time, 'DD-MM-YYYY HH:mm')}
              </Text>
            </View>
            <Text face="demiBold" color={Colors.dark} numberOfLines={2}>
              {product?.name}
            </Text>
          </View>
        </View>
        {figures.length > 0 ? (
          <View style={styles.figures}>
            {figures.map(([label, value]) => (
              <Text key={label} color={Colors.warm_grey} numberOfLines={2} style={styles.figure}>
                {label}{' '}
                <Text face="demiBold" color={Colors.dark}>
                  {value}
                </Text>
              </Text>
            ))}
          </View>
        ) : null}
      </Touchable>
      <View style={styles.side}>{side}</View>
    </View>
    {children}
  </Card>
);

const styles = StyleSheet.create({
  card: { padding: 0, gap: 0 },
  row: { flexDirection: 'row', gap: 10 },
  body: { flex: 1, gap: 10, padding: 12, paddingRight: 0 },
  picture: { alignItems: 'center', gap: 4 },
  image: { width: 60, height: 60, borderRadius: Corners.control },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  figures: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 6,
    paddingTop: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.greyBorder,
  },
  figure: { width: '50%', paddingRight: 8 },
  side: { justifyContent: 'center', paddingRight: 8 },
});
