import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';

import { Text } from '../Text';
import { Touchable } from '../Touchable';

interface Props {
  text: string;
  onPress: () => void;
  disabled?: boolean;
}

/** What can be done with a screen, in words, at the right of its bar. */
export const BarButton = ({ text, onPress, disabled }: Props) => (
  <Touchable
    disabled={disabled}
    onPress={onPress}
    style={{ minHeight: 44, justifyContent: 'center', paddingHorizontal: pageInset }}
  >
    <Text
      face="demiBold"
      size={FontSizes.medium}
      color={disabled ? Colors.gray_txt_transparent_4 : Colors.white}
      maxFontSizeMultiplier={1.3}
    >
      {text}
    </Text>
  </Touchable>
);
