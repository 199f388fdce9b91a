import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { dialogLook } from './dialogLook';

export interface Answer {
  text: string;
  onPress?: () => void;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

interface AnswerCardProps {
  title: string;
  message?: string | null;
  answers: readonly Answer[];
  /** Stands below the message. */
  children?: ReactNode;
}

/** A message with one answer, or a question with several. */
export const AnswerCard = ({ title, message, answers, children }: AnswerCardProps) => (
  <View role="alertdialog" aria-label={title} style={styles.card}>
    <ScrollView style={styles.body} contentContainerStyle={styles.words}>
      <Text role="heading" face="demiBold" size={FontSizes.h18} style={styles.text}>
        {title}
      </Text>
      {message ? (
        <Text color={Colors.charcoal_grey} style={[styles.text, styles.message]}>
          {message}
        </Text>
      ) : null}
      {children}
    </ScrollView>
    <View style={styles.answers}>
      {answers.map(({ text, onPress, color = Colors.blue, style }, index) => (
        <Touchable key={text} onPress={onPress} style={[styles.answer, index > 0 && styles.ruled, style]}>
          <Text face="medium" size={FontSizes.h18} color={color} style={styles.text}>
            {text}
          </Text>
        </Touchable>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { ...dialogLook, backgroundColor: Colors.white },
  body: { flexGrow: 0 },
  words: { padding: 24, gap: 12 },
  text: { textAlign: 'center' },
  message: { lineHeight: FontSizes.small * 1.6 },
  answers: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: Colors.greyBorder },
  answer: { flex: 1, minHeight: 52, padding: 8, alignItems: 'center', justifyContent: 'center' },
  ruled: { borderLeftWidth: 1, borderLeftColor: Colors.greyBorder },
});
