import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

import { ScrollBody } from '../frame/ScrollBody';
import { ClosableTitle, type ClosableTitleProps } from '../sheets/ClosableTitle';
import { dialogLook } from './dialogLook';

interface DialogCardProps extends Omit<ClosableTitleProps, 'style'> {
  /** Buttons, which stay in sight however much there is above them. */
  footer?: ReactNode;
  children: ReactNode;
}

/** What a `DialogContainer` holds when it is more than a question: a title, anything below it, and buttons. */
export const DialogCard = ({ footer, children, ...head }: DialogCardProps) => (
  <View role="dialog" aria-label={head.title} style={styles.card}>
    <ClosableTitle {...head} style={styles.head} />
    <ScrollBody style={styles.body} contentContainerStyle={styles.content}>
      {children}
    </ScrollBody>
    {footer ? <View style={styles.footer}>{footer}</View> : null}
  </View>
);

const styles = StyleSheet.create({
  card: { ...dialogLook, backgroundColor: Colors.f7f7f9 },
  head: { minHeight: 56, paddingLeft: 16, paddingRight: 6, paddingVertical: 6 },
  body: { flexGrow: 0 },
  content: { padding: 16, gap: 12 },
  footer: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
});
