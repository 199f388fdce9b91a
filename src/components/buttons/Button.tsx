import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { Fonts, FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';

import { shadow } from '../frame/shadow';
import type { IconChoice } from '../icons/Icon';
import { Icon } from '../icons/Icon';
import { Text } from '../Text';
import { Touchable, type TouchableProps } from '../Touchable';

export interface ButtonProps extends IconChoice {
  text: string;
  /** What a screen reader says where several buttons have the same text. */
  label?: string;
  state?: TouchableProps['state'];
  onPress?: () => void;
  disabled?: boolean;
  /** White, with a border and a text in `color`: for the lesser of two choices. */
  outlined?: boolean;
  color?: string;
  look?: keyof typeof looks;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A button with a text. A screen's main one is a `block`; the others fit in rows and cards. */
export function Button({
  text,
  label: spoken = text,
  state,
  icon,
  materialIcon,
  disabled = false,
  outlined = false,
  look = 'block',
  color = looks[look].color,
  style,
  textStyle,
  onPress,
}: ButtonProps) {
  const { box, label, spent, spentText } = looks[look];
  const shown = disabled ? spent : color;
  const front = outlined ? shown : disabled ? spentText : Colors.whiteColor;
  return (
    <Touchable
      label={spoken}
      state={state}
      onPress={onPress}
      disabled={disabled}
      style={[
        styles.box,
        box,
        { backgroundColor: outlined ? Colors.white : shown },
        outlined && { borderWidth: 1, borderColor: shown },
        style,
      ]}
    >
      <Icon icon={icon} materialIcon={materialIcon} color={front} />
      <Text color={front} maxFontSizeMultiplier={1.5} style={[styles.label, label, textStyle]}>
        {look === 'pill' ? text.toLocaleUpperCase('vi') : text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 20,
    paddingVertical: 8,
  },
  label: { flexShrink: 1, textAlign: 'center', fontSize: FontSizes.medium },
});

const looks = {
  block: {
    color: Colors.blue,
    spent: Colors.warm_grey,
    spentText: Colors.whiteColor,
    box: { minHeight: 50, marginVertical: 5, borderRadius: Corners.control },
    label: { fontFamily: Fonts.demiBold },
  },
  compact: {
    color: Colors.blue_52_89_151,
    spent: Colors.warm_grey,
    spentText: Colors.whiteColor,
    box: { ...shadow(3), borderRadius: Corners.control },
    label: { fontFamily: Fonts.demiBold },
  },
  pill: {
    color: Colors.blue,
    spent: Colors.grayText,
    spentText: Colors.silver,
    box: { ...shadow(3), marginVertical: 5, borderRadius: 45 },
    label: { fontFamily: Fonts.demiBold, fontSize: FontSizes.h18, letterSpacing: 1.5 },
  },
} as const;
