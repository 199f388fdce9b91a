import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';

import { shadow } from '../frame/shadow';
import { WithFault, type FaultProps } from './WithFault';

export interface FieldCardProps extends FaultProps {
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The white card that a form's field stands on, with what is wrong with it below. */
export const FieldCard = ({ title, error, containerStyle, children }: FieldCardProps) => (
  <WithFault title={title} error={error} style={styles.field}>
    <View style={[styles.card, error ? styles.wrong : null, containerStyle]}>{children}</View>
  </WithFault>
);

const styles = StyleSheet.create({
  field: { marginBottom: 10 },
  card: {
    ...shadow(0.3),
    padding: 10,
    gap: 8,
    borderRadius: Corners.control,
    borderWidth: 1,
    borderColor: Colors.white,
  },
  wrong: { borderColor: Colors.red2 },
});
