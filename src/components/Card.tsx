import { StyleSheet, View } from 'react-native';

import { Corners, pageInset } from '@/config/theme/Shapes';

import { shadow } from './frame/shadow';
import { Touchable, type TouchableProps } from './Touchable';

/** One record of a list, or one subject of a page. Its texts are its name to a screen reader. */
export const Card = ({ style, ...card }: TouchableProps) =>
  card.onPress ? (
    <Touchable {...card} style={[styles.card, style]} />
  ) : (
    <View style={[styles.card, style]}>{card.children}</View>
  );

const styles = StyleSheet.create({
  card: {
    ...shadow(2),
    marginHorizontal: pageInset,
    marginVertical: 5,
    padding: 12,
    gap: 6,
    borderRadius: Corners.card,
  },
});
