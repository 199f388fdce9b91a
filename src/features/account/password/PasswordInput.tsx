import type { TextInputProps } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { SpokenText } from '@/components/SpokenText';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';

import { SecretInput } from './SecretInput';

interface Props extends Pick<
  TextInputProps,
  'value' | 'onChangeText' | 'onEndEditing' | 'autoComplete' | 'secureTextEntry'
> {
  title: string;
  onClear: () => void;
  error?: string;
  /** False makes a plain field, which has nothing to hide. */
  isPass?: boolean;
}

/** A titled line to type a password into. What is wrong with it stands below, until it is cleared away. */
export const PasswordInput = ({
  title,
  error = '',
  onClear,
  isPass = true,
  secureTextEntry = true,
  ...input
}: Props) => (
  <View>
    <Text color={Colors.warm_grey}>{title}</Text>
    <View style={[styles.row, error ? { borderColor: Colors.red } : null]}>
      <SecretInput
        aria-label={title}
        {...input}
        secureTextEntry={isPass && secureTextEntry}
        canShow={isPass}
        instead={
          error ? (
            <IconButton
              materialIcon="close-circle-outline"
              size={24}
              color={Colors.red}
              label={`Xoá ${title}`}
              onPress={onClear}
            />
          ) : undefined
        }
      />
    </View>
    <SpokenText color={Colors.red} style={styles.error}>
      {error}
    </SpokenText>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: Colors.gray_D9D9D9,
  },
  error: { minHeight: 24, paddingTop: 2 },
});
