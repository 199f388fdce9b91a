import { useState, type ComponentProps, type RefObject } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { ElevatedView } from '@/components/frame/ElevatedView';
import { Icon, type MaterialIconName } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';

import { SecretInput } from '../password/SecretInput';

interface Props extends Pick<
  ComponentProps<typeof SecretInput>,
  'ref' | 'value' | 'onChangeText' | 'secureTextEntry' | 'canShow' | 'autoComplete'
> {
  label: string;
  materialIcon: MaterialIconName;
  /** The field that the keyboard's return key leads to. */
  next?: RefObject<TextInput | null>;
  /** What it does in the last field. */
  onDone?: () => void;
}

/** Screen readers spell out what is all capitals. */
const spoken = (label: string) => label.charAt(0) + label.slice(1).toLocaleLowerCase('vi');

/** A labelled field on a card of its own. */
export function EntranceField({ label, materialIcon, next, onDone, ...input }: Props) {
  const [isFocused, setFocused] = useState(false);
  const color = isFocused ? Colors.primaryKeyColor : Colors.warm_grey;
  return (
    <View style={styles.field}>
      <Text face="medium" color={color} style={styles.label}>
        {label}
      </Text>
      <ElevatedView elevation={2} style={[styles.card, isFocused && { borderColor: color }]}>
        <Icon materialIcon={materialIcon} size={22} color={color} />
        <SecretInput
          aria-label={spoken(label)}
          {...input}
          returnKeyType={next ? 'next' : 'done'}
          submitBehavior={next ? 'submit' : 'blurAndSubmit'}
          onSubmitEditing={() => (next ? next.current?.focus() : onDone?.())}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
        />
      </ElevatedView>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 4 },
  label: { letterSpacing: 0.5 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 54,
    paddingLeft: 14,
    borderWidth: 1.5,
    borderColor: Colors.white,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
});
