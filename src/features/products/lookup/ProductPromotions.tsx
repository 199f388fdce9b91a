import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { CollapsibleSection } from '@/components/details/CollapsibleSection';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';

import type { Promotion } from '../shared/StoreProduct';

interface ColoredPromotion extends Promotion {
  /** Of the units that it runs on. */
  colors: readonly (string | undefined)[];
}

interface Props {
  promotions: readonly ColoredPromotion[];
  dateFormat?: string;
}

export const ProductPromotions = ({ promotions, dateFormat = 'DD/MM/YY' }: Props) =>
  promotions.length === 0 ? null : (
    <Card style={styles.card}>
      <CollapsibleSection title="Chương trình khuyến mãi">
        {promotions.map(({ colors, ...promotion }, index) => (
          <View key={index} style={styles.row}>
            <View style={styles.texts}>
              <Text face="medium" color={Colors.dark}>
                {promotion.erp_id}-{promotion.name}
              </Text>
              <Text color={Colors.warm_grey}>
                {dateText(promotion.start_time, dateFormat)} - {dateText(promotion.end_time, dateFormat)}
              </Text>
            </View>
            {colors.map((color, position) => (
              <Icon key={position} materialIcon="tag" size={24} color={color ?? Colors.warm_grey} />
            ))}
          </View>
        ))}
      </CollapsibleSection>
    </Card>
  );

const styles = StyleSheet.create({
  card: { paddingVertical: 4 },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.greyBorder,
  },
  texts: { flex: 1, gap: 2 },
});
