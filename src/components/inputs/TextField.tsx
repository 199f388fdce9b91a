import { use, type Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { growsInSight } from '@/platform/useFieldsInSight';

import { LayersContext } from '../layers/LayerHost';

/** What an iPhone writes above a number pad, which lacks the key. By itself, React Native does so in English. */
const keyNames: Record<string, string> = { next: 'Tiếp', search: 'Tìm', send: 'Gửi' };

/**
 * The text field under all others. A phone whose field is drawn with another text than it holds is told that one, in
 * the middle of a word that its keyboard composes: so what a sheet holds is drawn together with the screen below it,
 * which knows the text.
 */
export function TextField({ onChange, ...input }: TextInputProps & { ref?: Ref<TextInput> }) {
  const layers = use(LayersContext);
  return (
    // eslint-disable-next-line no-restricted-syntax -- This is the one.
    <TextInput
      placeholderTextColor={Colors.gray_150_154_167}
      underlineColorAndroid="transparent"
      inputAccessoryViewButtonLabel={keyNames[input.returnKeyType ?? ''] ?? 'Xong'}
      {...growsInSight}
      {...input}
      onChange={(event) => {
        layers?.draw();
        onChange?.(event);
      }}
    />
  );
}
