import type { StyleProp, TextStyle } from 'react-native';
import { View } from 'react-native';

import type { IconChoice } from '../icons/Icon';
import { Icon } from '../icons/Icon';
import { Text } from '../Text';
import { Colors } from '../theme/Colors';
import { FontSizes } from '../theme/Fonts';
import { Touchable } from '../Touchable';
import type { FieldCardProps } from './FieldCard';
import { FieldCard } from './FieldCard';
import type { FieldTitleProps } from './FieldTitle';
import { FieldTitle, spokenTitle } from './FieldTitle';

interface InputDropDownProps
  extends FieldTitleProps, Omit<FieldCardProps, 'children'>, Pick<IconChoice, 'materialIcon'> {
  value?: string | null;
  /** Said in place of a value while there is none. */
  placeholder?: string;
  onPress?: () => void;
  disabled?: boolean;
  styleValue?: StyleProp<TextStyle>;
}

/** A titled value that is chosen elsewhere: a press opens the choice. */
export function InputDropDown({
  value,
  placeholder = 'Chọn',
  onPress,
  disabled = false,
  styleValue,
  materialIcon = 'chevron-down',
  error,
  containerStyle,
  ...title
}: InputDropDownProps) {
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      label={[spokenTitle(title), value || placeholder].filter(Boolean).join(': ')}
    >
      <FieldCard
        error={error}
        containerStyle={[{ flexDirection: 'row', alignItems: 'center' }, containerStyle]}
      >
        <View style={{ flex: 1 }}>
          <FieldTitle {...title} />
          <View style={{ minHeight: 40, justifyContent: 'center', paddingVertical: 6, paddingLeft: 5 }}>
            <Text
              face={value ? 'demiBold' : 'regular'}
              size={FontSizes.medium}
              color={value ? Colors.dark : Colors.gray_150_154_167}
              style={styleValue}
            >
              {value || placeholder}
            </Text>
          </View>
        </View>
        {!disabled && <Icon materialIcon={materialIcon} size={30} color={Colors.gray_txt_search} />}
      </FieldCard>
    </Touchable>
  );
}
