import type { StyleProp, TextStyle } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { Text } from '../Text';

export interface FieldTitleProps {
  title?: string;
  /** Must be filled in: a red star stands before the title. */
  isForce?: boolean;
  titleStyle?: StyleProp<TextStyle>;
}

export const FieldTitle = ({ title, isForce = false, titleStyle }: FieldTitleProps) =>
  title ? (
    <Text size={FontSizes.medium} color={Colors.gray_txt_search} style={[{ lineHeight: 24 }, titleStyle]}>
      {isForce && (
        <Text face="bold" size={FontSizes.h18} color={Colors.red2}>
          *{' '}
        </Text>
      )}
      {title}
    </Text>
  ) : null;

/** What a screen reader calls the field. */
export const spokenTitle = ({ title, isForce }: FieldTitleProps) =>
  title && isForce ? `${title}, bắt buộc` : title;
