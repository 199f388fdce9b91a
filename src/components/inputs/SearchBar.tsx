import { use, useEffect, useEffectEvent } from 'react';
import type { StyleProp, TextInputProps, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';
import { textStyle } from '@/config/theme/textLook';
import { RouteContext } from '@/navigation/useRoute';
import { useRoom } from '@/platform/useRoom';

import { Button } from '../buttons/Button';
import { IconButton } from '../buttons/IconButton';
import { ElevatedView } from '../frame/ElevatedView';
import { TextField } from './TextField';
import { useCodeInput } from './useCodeInput';

interface SearchBarProps extends Pick<
  TextInputProps,
  | 'placeholder'
  | 'maxLength'
  | 'returnKeyType'
  | 'keyboardType'
  | 'showSoftInputOnFocus'
  | 'autoFocus'
  | 'onPressIn'
  | 'onFocus'
  | 'onBlur'
> {
  value?: string;
  onChangeText: (text: string) => void;
  /** Empties the field, unless told otherwise. */
  onClearText?: () => void;
  /** Gets what stands in the field, also when that is a code that isn't drawn yet. */
  onSubmitEditing?: (text: string) => void;
  /** Of a field that scans are made for: whether it waits for a code now. */
  isAwaited?: boolean;
  showBtnSearch?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function SearchBar({
  value = '',
  placeholder = 'Tìm kiếm',
  onChangeText,
  onClearText,
  onSubmitEditing,
  isAwaited,
  onFocus,
  onBlur,
  showBtnSearch = false,
  style,
  ...rest
}: SearchBarProps) {
  const { isNarrow } = useRoom();
  const { input, props, submit, waitOn } = useCodeInput({
    value,
    onChangeText,
    onCode: (text) => void onSubmitEditing?.(text),
    isAwaited,
    onFocus,
    onBlur,
  });

  const isOnTop = use(RouteContext)?.isOnTop ?? true;
  const searchOn = useEffectEvent(() => isAwaited === undefined && value && waitOn());
  // Whoever has looked at what a handset has found scans the next code.
  useEffect(() => (isOnTop ? undefined : () => void searchOn()), [isOnTop]);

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
      {showBtnSearch && !value ? (
        // The button says it, and the hint needs the room.
        <View style={styles.start} />
      ) : (
        <IconButton
          materialIcon={value ? 'close' : 'magnify'}
          label={value ? 'Xoá tìm kiếm' : 'Tìm kiếm'}
          size={25}
          color={Colors.step_grey}
          onPress={() => {
            if (onClearText) onClearText();
            else onChangeText('');
            waitOn();
          }}
        />
      )}
      <TextField
        {...rest}
        {...props}
        ref={input}
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        style={[textStyle, { flex: 1, minWidth: 0, alignSelf: 'stretch', paddingVertical: 0 }]}
      />
      {showBtnSearch && !isNarrow ? (
        <Button text="Tìm kiếm" look="compact" color={Colors.primaryKeyColor} onPress={submit} />
      ) : null}
      {showBtnSearch && isNarrow ? (
        <IconButton
          materialIcon="magnify"
          label="Tìm kiếm"
          size={26}
          color={Colors.primaryKeyColor}
          onPress={submit}
        />
      ) : null}
    </ElevatedView>
  );
}

const styles = StyleSheet.create({ start: { width: 8 } });
