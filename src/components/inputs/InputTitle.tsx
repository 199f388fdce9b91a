import type { ReactNode, Ref } from 'react';
import { useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, TextInput, TextInputProps, TextStyle } from 'react-native';
import { View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { Fonts, FontSizes } from '@/config/theme/Fonts';
import { os } from '@/platform/os';

import { TouchArea } from '../TouchArea';
import type { FieldCardProps } from './FieldCard';
import { FieldCard } from './FieldCard';
import type { FieldTitleProps } from './FieldTitle';
import { FieldTitle, spokenTitle } from './FieldTitle';
import { typedInto } from './readEdit';
import { TextField } from './TextField';
import { useEditedField } from './useEditedField';
import { useWithoutCodes } from './useWithoutCodes';

interface InputTitleProps extends FieldTitleProps, FieldCardProps {
  /** Stands below the text. */
  children?: ReactNode;
  /** Stands before the text, in its line: what every value begins with. */
  before?: ReactNode;
  /** Stands behind the text, in its line: buttons that look the value up or fill it in. */
  after?: ReactNode;
  value?: string;
  onChangeText?: (text: string) => void;
  /** A number of things, and never a code that a scanner handset types. */
  isQuantity?: boolean;
  onPress?: () => void;
  styleInput?: StyleProp<TextStyle>;
  /** Anything else of the text field, such as a placeholder or a keyboard. */
  inputProps?: TextInputProps;
  ref2?: Ref<TextInput>;
}

/** A titled text field. A touch anywhere on its card puts the cursor into it. */
export function InputTitle({
  value,
  onChangeText,
  isQuantity = false,
  onPress,
  styleInput,
  inputProps,
  ref2,
  error,
  containerStyle,
  children,
  before,
  after,
  ...title
}: InputTitleProps) {
  useEditedField(value);
  const withoutCodes = useWithoutCodes(value ?? '');
  const input = useRef<TextInput>(null);
  // The placeholder takes this face too.
  const face = (inputProps?.value ?? value) ? Fonts.demiBold : Fonts.regular;
  const [faceAtFocus, setFaceAtFocus] = useState<string | null>(null);
  const press = () => {
    input.current?.focus();
    onPress?.();
  };
  /** Refuses what is too long: a phone's own limit would leave the beginning of it, which looks like less. */
  function typeQuantity(typed: string) {
    const held = value ?? '';
    const next = withoutCodes(typed, typedInto(held, typed));
    if (next.length <= Math.max(inputProps?.maxLength ?? Infinity, held.length)) onChangeText?.(next);
  }
  useImperativeHandle<TextInput | null, TextInput | null>(ref2, () => input.current);
  return (
    <FieldCard title={title.title} error={error} containerStyle={containerStyle}>
      <TouchArea onPress={press}>
        <FieldTitle {...title} />
        <View style={{ flexDirection: 'row', alignItems: 'center' }}>
          {before}
          <TextField
            ref={input}
            value={value}
            onChangeText={isQuantity ? typeQuantity : onChangeText}
            keyboardType={isQuantity ? 'number-pad' : undefined}
            accessibilityLabel={spokenTitle(title)}
            style={[
              {
                flex: 1,
                minWidth: 0,
                minHeight: 40,
                marginLeft: 5,
                paddingVertical: 8,
                // Given another face, an iPhone sets the text anew. While somebody types, its keyboard may forget by that the
                // letter of which a second one makes a "Đ".
                fontFamily: (os === 'ios' && faceAtFocus) || face,
                fontSize: FontSizes.medium,
                color: Colors.dark,
                textAlignVertical: inputProps?.multiline ? 'top' : 'center',
                // A field that only opens something leaves the touch to its card.
                pointerEvents: onPress && inputProps?.editable === false ? 'none' : 'auto',
              },
              styleInput,
            ]}
            {...inputProps}
            maxLength={isQuantity ? undefined : inputProps?.maxLength}
            onFocus={(event) => {
              setFaceAtFocus(face);
              inputProps?.onFocus?.(event);
            }}
            onBlur={(event) => {
              setFaceAtFocus(null);
              inputProps?.onBlur?.(event);
            }}
          />
          {after}
        </View>
        {children}
      </TouchArea>
    </FieldCard>
  );
}
