import { useEffect, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { textStyle } from '@/config/theme/textLook';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners, pageInset } from '@/config/theme/Shapes';
import { useRoute } from '@/navigation/useRoute';
import { useHasSystemAlert } from '@/platform/systemAlert';
import { useAppSelector } from '@/store/hooks';

interface Props {
  /** Gives whether the code was dealt with. One that wasn't stays, marked, and the next one replaces it. */
  onCode: (code: string) => boolean;
}

/** How long the phone may take, in milliseconds, to empty the field for the next code. */
const EMPTIED_AFTER = 1000;

/**
 * Takes codes as fast as a scanner handset types them. The field never loses the focus between two of them, and
 * when the phone is too busy to empty it in time, the next code is cut off the one that still stands there.
 */
export function ToteField({ onCode }: Props) {
  const { isOnTop } = useRoute();
  const isFree = !useHasSystemAlert() && isOnTop;
  const isHandset = useAppSelector(({ app }) => app.isDeviceScaner);
  const [isFocused, setIsFocused] = useState(false);
  const [text, setText] = useState('');
  const input = useRef<TextInput>(null);
  /** What the phone may not have taken out of the field yet. */
  const left = useRef('');
  const emptying = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    if (isFree) input.current?.focus();
  }, [isFree]);

  // A handset's next code goes to whatever was touched last, and its Enter key would press that.
  const isAstray = isHandset && isFree && !isFocused;
  useEffect(() => {
    if (!isAstray) return;
    const timer = setTimeout(() => input.current?.focus(), 0);
    return () => clearTimeout(timer);
  }, [isAstray]);

  const withoutLast = (typed: string) =>
    typed.startsWith(left.current) ? typed.slice(left.current.length) : typed;

  function change(typed: string) {
    if (!typed.startsWith(left.current)) left.current = '';
    setText(withoutLast(typed));
  }

  function submit(typed: string) {
    const code = withoutLast(typed);
    if (!code) return;
    if (!onCode(code)) {
      // Only a field that gets the focus marks its text.
      input.current?.blur();
      input.current?.focus();
      return;
    }
    left.current = typed;
    clearTimeout(emptying.current);
    emptying.current = setTimeout(() => {
      left.current = '';
    }, EMPTIED_AFTER);
    setText('');
    input.current?.focus();
  }

  return (
    <View style={styles.row}>
      <TextInput
        ref={input}
        value={text}
        placeholder="nhập barcode"
        accessibilityLabel="nhập barcode"
        placeholderTextColor={Colors.gray_150_154_167}
        autoCorrect={false}
        autoCapitalize="none"
        returnKeyType="done"
        blurOnSubmit={false}
        selectTextOnFocus
        underlineColorAndroid="transparent"
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        onChangeText={change}
        onSubmitEditing={({ nativeEvent }) => submit(nativeEvent.text)}
        style={[textStyle, styles.field]}
      />
      <Button text="Ok" look="compact" onPress={() => submit(text)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: pageInset,
    marginVertical: 10,
  },
  field: {
    flex: 1,
    minWidth: 0,
    minHeight: 50,
    paddingHorizontal: 14,
    fontSize: FontSizes.h18,
    borderWidth: 1,
    borderColor: Colors.greyBorder,
    borderRadius: Corners.control,
    backgroundColor: Colors.white,
  },
});
