import { useId, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { useOpeningFocus } from '../layers/useOpeningFocus';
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

/** A message with one answer, or a question with several. Screen readers say it as soon as it is there. */
export function AnswerCard({ title, message, answers, children }: AnswerCardProps) {
  const words = useOpeningFocus<View>();
  const messageId = useId();
  return (
    <View
      role="alertdialog"
      aria-label={title}
      aria-describedby={message ? messageId : undefined}
      style={styles.card}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.body}
        contentContainerStyle={styles.content}
      >
        <View ref={words} accessible style={styles.words}>
          <Text role="heading" face="demiBold" size={FontSizes.h18} style={styles.text}>
            {title}
          </Text>
          {message ? (
            <Text id={messageId} color={Colors.charcoal_grey} style={[styles.text, styles.message]}>
              {message}
            </Text>
          ) : null}
        </View>
        {children}
      </ScrollView>
      {/* With another question the answers are new ones: the second of two taps isn't for them. */}
      <View key={message} style={styles.answers}>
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
}

const styles = StyleSheet.create({
  card: { ...dialogLook, backgroundColor: Colors.white },
  body: { flexGrow: 0 },
  content: { padding: 24, gap: 12 },
  words: { gap: 12 },
  text: { textAlign: 'center' },
  message: { lineHeight: FontSizes.small * 1.6 },
  answers: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: Colors.greyBorder },
  answer: { flex: 1, minHeight: 52, padding: 8, alignItems: 'center', justifyContent: 'center' },
  ruled: { borderLeftWidth: 1, borderLeftColor: Colors.greyBorder },
});
