import { useEffect, useEffectEvent, useState, type Ref } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';

import { Icon } from '../icons/Icon';
import { textStyle } from '../theme/CommonStyles';
import { Colors } from '../theme/Colors';
import { Touchable } from '../Touchable';

interface Props extends Pick<
  TextInputProps,
  'placeholder' | 'keyboardType' | 'autoFocus' | 'onFocus' | 'onBlur'
> {
  /** The text that is searched for. */
  value: string;
  /** Called when the typist pauses, and at once when the search key is pressed or the field is emptied. */
  onSearch: (text: string) => void;
  /** How long a pause is, in milliseconds. */
  delay?: number;
  ref?: Ref<TextInput>;
}

/** A search text that is handed on when its typist pauses. */
export function SearchField({ value, onSearch, delay = 500, placeholder = 'Tìm kiếm', ...input }: Props) {
  const [typed, setTyped] = useState<string | null>(null);
  const text = typed ?? value;

  function search(wanted: string) {
    setTyped(null);
    if (wanted !== value) onSearch(wanted);
  }
  const searchAfterPause = useEffectEvent(search);

  useEffect(() => {
    if (typed === null) return;
    const timer = setTimeout(() => searchAfterPause(typed), delay);
    return () => clearTimeout(timer);
  }, [typed, delay]);

  return (
    <View style={styles.box}>
      <Icon materialIcon="magnify" size={24} color={Colors.step_grey} />
      <TextInput
        {...input}
        value={text}
        onChangeText={(next) => (next ? setTyped(next) : search(''))}
        onSubmitEditing={() => search(text)}
        placeholder={placeholder}
        aria-label={placeholder}
        placeholderTextColor={Colors.warm_grey}
        returnKeyType="search"
        autoCorrect={false}
        style={[textStyle, styles.input]}
      />
      {text ? (
        <Touchable label="Xoá tìm kiếm" hitSlop={8} onPress={() => search('')}>
          <Icon materialIcon="close-circle" size={22} color={Colors.step_grey} />
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 5,
    backgroundColor: Colors.white,
  },
  input: { flex: 1, minWidth: 0, height: '100%', fontSize: 16 },
});
