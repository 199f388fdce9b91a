import type { Ref } from 'react';
import type { StyleProp, TextInputProps, ViewStyle } from 'react-native';
import { StyleSheet, TextInput, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';
import { textStyle } from '@/config/theme/textLook';
import { useRoom } from '@/platform/useRoom';

import { Button } from '../buttons/Button';
import { IconButton } from '../buttons/IconButton';
import { ElevatedView } from '../frame/ElevatedView';
import { useHandset } from '../useHandset';

interface SearchBarProps extends Pick<
  TextInputProps,
  'placeholder' | 'maxLength' | 'returnKeyType' | 'keyboardType' | 'autoFocus' | 'onFocus' | 'onBlur'
> {
  value?: string;
  onChangeText: (text: string) => void;
  /** Empties the field, unless told otherwise. */
  onClearText?: () => void;
  onSubmitEditing?: () => void;
  reference?: Ref<TextInput>;
  /** Anything else of the text field. */
  inputProps?: TextInputProps;
  showBtnSearch?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function SearchBar({
  value = '',
  placeholder = 'Tìm kiếm',
  onChangeText,
  onClearText,
  onSubmitEditing,
  reference,
  inputProps,
  showBtnSearch = false,
  style,
  ...input
}: SearchBarProps) {
  const { isNarrow } = useRoom();
  const isHandset = useHandset();
  return (
    <ElevatedView
      elevation={5}
      style={[
        {
          flex: 1,
          minHeight: 50,
          flexDirection: 'row',
          alignItems: 'center',
          borderRadius: Corners.control,
          paddingRight: 8,
        },
        style,
      ]}
    >
      {showBtnSearch && isNarrow && !value ? (
        <View style={styles.start} />
      ) : (
        <IconButton
          materialIcon={value ? 'close' : 'magnify'}
          label={value ? 'Xoá tìm kiếm' : 'Tìm kiếm'}
          size={25}
          color={Colors.step_grey}
          onPress={onClearText ?? (() => onChangeText(''))}
        />
      )}
      <TextInput
        ref={reference}
        value={value}
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        placeholderTextColor={Colors.gray_150_154_167}
        autoCorrect={false}
        autoCapitalize="none"
        underlineColorAndroid="transparent"
        // The next code takes the place of the last one.
        selectTextOnFocus={isHandset()}
        onChangeText={onChangeText}
        onSubmitEditing={onSubmitEditing}
        style={[textStyle, { flex: 1, minWidth: 0, alignSelf: 'stretch', paddingVertical: 0 }]}
        {...input}
        {...inputProps}
      />
      {showBtnSearch && !isNarrow ? (
        <Button text="Tìm kiếm" look="compact" color={Colors.primaryKeyColor} onPress={onSubmitEditing} />
      ) : null}
      {showBtnSearch && isNarrow ? (
        <IconButton
          materialIcon="magnify"
          label="Tìm kiếm"
          size={26}
          color={Colors.primaryKeyColor}
          onPress={onSubmitEditing}
        />
      ) : null}
    </ElevatedView>
  );
}

const styles = StyleSheet.create({ start: { width: 12 } });
