import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Corners } from '@/config/theme/Shapes';

import { shadow } from './frame/shadow';
import { Touchable, type TouchableProps } from './Touchable';

interface Props extends TouchableProps {
  /** What has buttons of its own: within a card that is one button, neither keys nor screen readers would find them. */
  foot?: ReactNode;
}

/** One record of a list, or one subject of a page. Its texts are its name to a screen reader. */
export function Card({ style, foot, ...card }: Props) {
  const look = [styles.card, style];
  if (card.onPress && !foot) return <Touchable {...card} style={look} />;
  return (
    <View style={look}>
      {card.onPress ? <Touchable {...card} style={{ gap: StyleSheet.flatten(look).gap }} /> : card.children}
      {foot}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...shadow(2),
    marginVertical: 5,
    padding: 12,
    gap: 6,
    borderRadius: Corners.card,
  },
});
