import { StyleSheet, View } from 'react-native';

import { RemoveButton } from '@/components/buttons/RemoveButton';
import { Card } from '@/components/Card';
import { IconText } from '@/components/details/IconText';
import { Line } from '@/components/details/Line';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { joinKnown } from '@/components/utils/joinKnown';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import type { ProductResearch } from '../ProductResearch';
import { SurveyPicture } from '../SurveyPicture';
import { amountText, priceText } from './priceText';

interface Props {
  survey: ProductResearch;
  onPress: () => void;
  onRemove: () => void;
}

/** One price at a competitor's, beside the chain's own. */
export function ProductSurveyRow({ survey, onPress, onRemove }: Props) {
  const { product, competitor_name, store_address } = survey;
  const canRemove = Number(survey.can_modify) === 1;
  return (
    <View>
      <Card onPress={onPress}>
        <View style={styles.product}>
          <SurveyPicture image={product?.image} />
          <View style={styles.texts}>
            <Title style={canRemove && styles.name}>{joinKnown([product?.name, product?.sku])}</Title>
            <View style={styles.price}>
              <Text face="bold" size={FontSizes.medium} color={Colors.primaryKeyColor} style={styles.amounts}>
                {priceText(survey)}
                <Text color={Colors.warm_grey}> / {amountText(product?.price) ?? '_'}</Text>
              </Text>
              <Text color={Colors.warm_grey} style={styles.unit}>
                {product?.unit_name ? `đ/${product.unit_name}` : '_'}
              </Text>
            </View>
          </View>
        </View>
        <Line />
        <IconText materialIcon="store" color={Colors.dark} text={competitor_name} />
        <IconText materialIcon="map-marker" text={store_address} />
      </Card>
      {canRemove ? (
        // Beside the card's own press, not inside it: screen readers reach only the outer of two buttons.
        <View style={styles.remove}>
          <RemoveButton name={product?.name} onPress={onRemove} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  product: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 6 },
  name: { paddingRight: 32 },
  price: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  amounts: { flex: 1 },
  unit: { flexShrink: 1 },
  remove: { position: 'absolute', top: 7, right: 0, elevation: 3 },
});
